import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { device } from '@/platform/device';
import { Block } from '../Block';
import { Button } from '../Button';
import { Illustration } from '../Illustration';
import { Text } from '../Text';

export function CrashPage({ error, onTryAgain }: { error: unknown; onTryAgain: () => void }) {
  return (
    <Block safe flex backgroundColor={COLORS.WHITE}>
      <ScrollView contentContainerStyle={styles.page}>
        <Block center>
          <Illustration name="oops" />
        </Block>
        <Text hxl center role="heading">
          {t('sentry:oops')}
        </Text>
        <Text h2 bold ternary center>
          {t('sentry:error')}
        </Text>
        <Text h5 center numberOfLines={4}>
          {String(error)}
        </Text>
        <Block row>
          <Button secondary text={t('sentry:tryAgain')} onPress={onTryAgain} />
        </Block>
        <Text h4 center>
          {t('sentry:or')}{' '}
        </Text>
        <Block row>
          <Button secondary text={t('sentry:restart')} onPress={device.restartApp} />
        </Block>
        <Text h4 center>
          {t('sentry:message')}
        </Text>
      </ScrollView>
    </Block>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: SIZES.BASE * 0.75, padding: SIZES.BASE * 2 },
});
