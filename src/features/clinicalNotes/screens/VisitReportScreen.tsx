/*
 * Shows the visit report and lets the user share or save it as a picture. `useReportPicture`
 * supplies the `area` ref, which goes onto the document, and the two actions, which go into the
 * footer. The picture is therefore taken from the very view on the screen, and the buttons have to
 * wait until that view shows the newest data.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import { CardsSkeleton } from '../components/CardsSkeleton';
import { useReportPicture } from '../hooks/useReportPicture';
import { prescriberOf, VisitReportDocument } from './VisitReportDocument';

export function VisitReportScreen({ route }: ScreenProps<'Visit Report'>) {
  const read = useAppointment(route.params.appointmentId, { when: 'focused' });
  // The text starts with a space, so it can be joined to words before it. Until the appointment is
  // here, it has the title but no doctor to name.
  const { area, underWay, share, save } = useReportPicture(` ${prescriberOf(read.data?.doctor)}`);

  // Until the newest appointment is loaded, the picture could show a prescription that the doctor has deleted.
  const disabled = !!underWay || read.loading || read.failed;
  // One action locks both buttons, but only the one that was pressed shows that it is loading.
  // After a failed read they stay locked, even if an older appointment is still on the page.
  const actions = (
    <View style={styles.actions}>
      <Button
        primary
        left={<Icon name="share" size={20} color={COLORS.WHITE} />}
        text={t('AppointmentDetails:share')}
        loading={underWay === 'share'}
        disabled={disabled}
        onPress={share}
        style={styles.action}
      />
      <Button
        white
        left={<Icon name="download" size={20} />}
        text={t('AppointmentDetails:download')}
        loading={underWay === 'save'}
        disabled={disabled}
        onPress={save}
        style={styles.action}
      />
    </View>
  );

  // The footer needs an appointment, since without one there is no document to capture. The page
  // style is for the report and its skeleton; when there is neither data nor loading, the wrapper
  // keeps its own layout.
  return (
    <GlobalWrapper scroll style={(read.data || read.loading) && styles.page} footer={read.data && actions}>
      <Loaded read={read} skeleton={<CardsSkeleton height={160} />}>
        {(appointment) => <VisitReportDocument ref={area} appointment={appointment} />}
      </Loaded>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE / 2, paddingHorizontal: SIZES.BASE / 2 },
  actions: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  action: { flex: 1 },
});
