import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';

/** Shown while no doctor can be seen at once. The patient can look again, or book for later. */
export function NoDoctorAvailable({ onRefresh }: { onRefresh: () => void }) {
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.area}>
      <GlobalWrapper scroll onRefresh={onRefresh} style={styles.page}>
        <Illustration name="nothingFound" />
        <Block style={styles.texts}>
          <Text h3 center ternary>
            {t('Doctors:noDoctorAvailableInstant')}
          </Text>
          <Text h4 center>
            {t('Doctors:bookOnline')}
          </Text>
        </Block>
        <Button
          primary
          width="80%"
          text={t('doctorProfile:bookOnlineAppointment')}
          onPress={() => navigation.navigate('Specialities', { type: 'online' })}
        />
        <Button white width="80%" text={t('Generic:refresh')} onPress={onRefresh} />
      </GlobalWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  // This area scrolls over the full width of the window, beyond the margins of the page around it.
  area: { flex: 1, marginHorizontal: -SIZES.BASE },
  page: { alignItems: 'center', justifyContent: 'center', gap: SIZES.BASE },
  texts: { maxWidth: 280, gap: SIZES.BASE / 2 },
});
