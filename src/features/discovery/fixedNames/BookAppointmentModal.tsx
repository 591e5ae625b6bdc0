/*
 * Offers the ways to book care as cards on a sheet that its parent opens and closes through
 * `visible` and `onHide`. The instant, online and clinic cards hide the sheet and then navigate,
 * so it does not stay open over the screen left behind. The home care card opens the web form for
 * `LY` and leaves the sheet as it is.
 */
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { IconButton } from '@/components/IconButton';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { openHomeCareForm } from '../rules/homeCare';
import { OptionCard } from '../components/OptionCard';

interface BookAppointmentModalProps {
  navigation: Navigation;
  visible: boolean;
  onHide: () => void;
  /**
   * Left out, this counts as signed in and the instant card shows, so a caller with a guest has to
   * pass false.
   */
  isloggedIn?: boolean;
}

/** The ways to get care as a sheet over another screen. */
export function BookAppointmentModal({
  navigation,
  visible,
  onHide,
  isloggedIn = true,
}: BookAppointmentModalProps) {
  function seeDoctorsNow() {
    onHide();
    navigation.navigate('SpecialitiesInstant', { type: 'instant' });
  }
  function bookOnline() {
    onHide();
    navigation.navigate('Specialities', { type: 'online' });
  }
  function bookAtClinic() {
    onHide();
    navigation.navigate('clinicAppointment');
  }
  return (
    <Dialog
      sheet
      visible={visible}
      onDismiss={onHide}
      label={t('doctorProfile:bookAppointment')}
      contentStyle={styles.content}
    >
      <IconButton name="close" label={t('notificationsScr:close')} onPress={onHide} style={styles.close} />
      {isloggedIn && <OptionCard option="instant" onPress={seeDoctorsNow} />}
      <OptionCard option="online" onPress={bookOnline} />
      <OptionCard option="clinic" onPress={bookAtClinic} />
      <OptionCard option="homeCare" onPress={() => openHomeCareForm('LY')} />
    </Dialog>
  );
}

const styles = StyleSheet.create({ content: { gap: SIZES.BASE }, close: { alignSelf: 'flex-end' } });
