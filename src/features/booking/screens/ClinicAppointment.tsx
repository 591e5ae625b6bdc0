import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { card, COLORS, SIZES } from '@/foundation/theme';

/** The three ways to look for a visit to a clinic. */
export function ClinicAppointment({ navigation }: Pick<ScreenProps<'clinicAppointment'>, 'navigation'>) {
  return (
    <View style={styles.card}>
      <Text h2 bold ternary left role="heading" style={styles.title}>
        {`${t('AppointmentDetails:BookAppointmentBy')}:`}
      </Text>
      <Way
        icon="stethoscope"
        label="appointmentFilter:doctorSpeciality"
        onPress={() => navigation.navigate('ClinicSpeciality')}
      />
      <Way
        icon="doctor"
        label="doctorProfile:doctorName"
        onPress={() => navigation.navigate('SearchByDoctor', { type: 'online' })}
      />
      <Way
        icon="clinic"
        label="AppointmentDetails:HospitalOrClinic"
        onPress={() => navigation.navigate('SearchByClinic', { headerShown: true })}
      />
    </View>
  );
}

const Way = ({ icon, label, onPress }: { icon: IconName; label: TranslationKey; onPress: () => void }) => (
  <Touchable role="button" onPress={onPress} style={styles.way}>
    <Icon name={icon} size={34} color={COLORS.PRIMARY} />
    <Text h3 bold ternary left style={styles.label}>
      {t(label)}
    </Text>
    <Icon name="chevronEnd" color={COLORS.PRIMARY} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...card, paddingBottom: 0 },
  title: { marginBottom: SIZES.BASE },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE,
    minHeight: SIZES.BASE * 5,
    borderTopWidth: 1,
    borderTopColor: COLORS.GREY_LIGHT,
  },
  label: { flex: 1 },
});
