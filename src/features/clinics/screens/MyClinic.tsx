/*
 * Draws the doctor's shortcuts: appointments, a place for adding more and, if the caller allows
 * it, two cards that lead to clinics. Navigation and the decision about the clinic cards come in
 * as props, so the panel reads nothing from the store. The buttons for editing and adding only
 * tell that they are coming soon.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryCard2 } from '@/components/CategoryCard2';
import { Icon } from '@/components/Icon';
import { tellComingSoon } from '@/components/tellComingSoon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';

interface MyClinicProps {
  /**
   * Only navigate is needed, so any object with that method will do, such as a screen's whole
   * navigation.
   */
  navigation: Pick<Navigation, 'navigate'>;
  withClinics: boolean;
}

/**
 * The appointments sit two navigators deep, so the press names a screen at both levels. With
 * initial: false, React Navigation keeps Home's own first screen beneath if Home was not open yet,
 * and going back leads there.
 */
export function MyClinic({ navigation, withClinics }: MyClinicProps) {
  return (
    <View style={styles.panel}>
      <View style={styles.heading}>
        <Text h2 bold ternary>
          {t('myClinic:shortcuts')}
        </Text>
        <Touchable role="button" onPress={tellComingSoon} style={styles.edit}>
          <Icon name="pencil" size={18} />
          <Text h4>{t('healthRecords:edit')}</Text>
        </Touchable>
      </View>
      <View style={styles.row}>
        <CategoryCard2
          pinned
          text={t('AppointmentsScreen:myAppointment')}
          top={<Icon name="stethoscope" size={30} />}
          onPress={() =>
            navigation.navigate('Home', {
              screen: 'Appointments',
              params: { screen: 'Appointments' },
              initial: false,
            })
          }
        />
        <CategoryCard2
          dotted
          text={t('myClinic:addShortcut')}
          top={<Icon name="plus" size={30} />}
          onPress={tellComingSoon}
        />
      </View>
      {withClinics && (
        <View style={styles.row}>
          <CategoryCard2
            text={t('Appoinments:myClinic')}
            top={<Icon name="clinic" size={30} />}
            onPress={() => navigation.navigate('ViewMyClinic')}
          />
          <CategoryCard2
            text={t('Appoinments:viewAllClinics')}
            top={<Icon name="clinic" size={30} />}
            onPress={() => navigation.navigate('ViewAllClinics')}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The small icon and text of the edit button get the full height of a touch target.
 */
const styles = StyleSheet.create({
  panel: { gap: SIZES.BASE * 0.75 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  edit: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4, minHeight: SIZES.TOUCH_TARGET },
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
});
