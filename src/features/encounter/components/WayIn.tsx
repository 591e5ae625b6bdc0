import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Illustration } from '@/components/Illustration';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';

interface WayInProps {
  /** Why the call cannot start; it is on its way without one. */
  problem?: string | false;
  onRetry: () => void;
  onGiveUp: () => void;
}

/** Before a call. A doctor's page has no arrow and the back key is held, so there is always a button that leads out. */
export function WayIn({ problem, onRetry, onGiveUp }: WayInProps) {
  const buttons = (
    <>
      {!!problem && <Button main primary text={t('Generic:refresh')} onPress={onRetry} />}
      <Button white text={t('encounterScr:leave')} onPress={onGiveUp} />
    </>
  );
  return (
    <GlobalWrapper scroll footer={buttons} style={!!problem && styles.problemPage}>
      {problem ? (
        <View style={styles.card}>
          <Illustration name="oops" width={160} />
          <Text h3 center role="alert" style={styles.problem}>
            {problem}
          </Text>
        </View>
      ) : (
        <LoadingAnimation />
      )}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  problemPage: { justifyContent: 'center' },
  card: { ...card, alignItems: 'center', gap: SIZES.BASE * 1.5, paddingVertical: SIZES.BASE * 2 },
  problem: { maxWidth: 300 },
});
