/*
 * Shows the prescriptions of one appointment, with buttons to add and change them when `actions`
 * is given. The reading passes through one gate first: while it is outdated or a deletion runs,
 * its data is replaced by null, which both disables the add button and keeps the old list from
 * `Loaded`. Once there is data, `Prescribed` draws the cards and the free text, or a notice when
 * there is neither.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { HtmlText } from '@/components/HtmlText';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import type { Reading } from '@/store/useRead';
import { CardsSkeleton } from '../components/CardsSkeleton';
import { DoctorPrescriptionCard, type PrescriptionActions } from '../components/DoctorPrescriptionCard';
import { TemplatesButton } from '../components/TemplatesButton';
import { hasWords } from '../state/recordHtml';
import { recordTextOf } from '../state/recordTextOf';

interface DoctorPrescriptionProps {
  read: Reading<AppointmentDTO>;
  /**
   * A deletion is running. The list is hidden from this moment, before the reading itself is
   * marked as outdated.
   */
  isDeleting: boolean;
  /** Undefined for a patient, who can only read. */
  actions?: PrescriptionActions & { onAdd: () => void };
}

export function DoctorPrescription({ read, isDeleting, actions }: DoctorPrescriptionProps) {
  // After a change the old list stays hidden until the new one is here, or the doctor might prescribe a thing twice.
  const data = isDeleting || read.outdated ? null : read.data;
  // The buttons stand outside `Loaded`, so they keep their place while the list is away. `Loaded`
  // gets a copy of the reading with `data` replaced, since the reading itself may still hold the
  // old list.
  return (
    <GlobalWrapper scroll onRefresh={read.reload} style={styles.page}>
      {actions && (
        <View style={styles.stack}>
          <Button
            secondary
            main
            text={t('AppointmentDetails:addPrescription')}
            disabled={!data}
            onPress={actions.onAdd}
          />
          <TemplatesButton label="AppointmentDetails:addTemplate" />
        </View>
      )}
      <Loaded read={{ ...read, data }} skeleton={<CardsSkeleton height={160} />}>
        {(appointment) => <Prescribed appointment={appointment} actions={actions} />}
      </Loaded>
    </GlobalWrapper>
  );
}

/**
 * `actions` is handed on to each card unchanged, so a patient's cards get undefined as well.
 */
interface PrescribedProps {
  appointment: AppointmentDTO;
  actions?: PrescriptionActions;
}

/** The prescriptions, and below them the doctor's free text, which is edited in the appointment's details. */
function Prescribed({ appointment, actions }: PrescribedProps) {
  // A missing list counts as an empty one.
  const items = appointment.appointmentPrescriptionDTO ?? [];
  const text = recordTextOf(appointment, 'prescription');
  // Both must be lacking. An appointment with no prescriptions but one written sentence still
  // shows that sentence, and one with two prescriptions and no text shows just the two cards.
  if (items.length === 0 && !hasWords(text))
    return <NoDataFound noRecordImage content={t('AppointmentDetails:noPrescription')} />;
  return (
    <>
      {items.length > 0 && (
        <View role="list" style={styles.stack}>
          {items.map((item) => (
            <DoctorPrescriptionCard key={item.id} item={item} actions={actions} />
          ))}
        </View>
      )}
      {hasWords(text) && (
        <View style={styles.text}>
          <HtmlText html={text} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: SIZES.BASE * 2 },
  stack: { gap: SIZES.BASE * 0.75 },
  text: card,
});
