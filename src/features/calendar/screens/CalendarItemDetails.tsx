/*
 * Shows one calendar entry, a window or an appointment, in fixed fields with a single action.
 * Whether the entry has the key `availability` decides the action: a window can be deleted, which
 * closes the page on success, and an appointment can be opened through `onView`. Both kinds share
 * the same fields, so what only a window has falls back to a default for an appointment.
 */
import { Button } from '@/components/Button';
import { FixedField } from '@/components/FixedField';
import { ownFailureText } from '@/foundation/api';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { getDate, getOnlyTimeForAvailability } from '@/foundation/format/DateUtils';
import { t } from '@/foundation/i18n';
import type { CalendarItem } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import type { AppointmentId } from '@/records';
import { useWrite } from '@/store/useWrite';
import { ItemPage } from '../components/ItemPage';
import { useCurrency } from '../hooks/useCurrency';
import { durationText } from '../rules/durationText';
import { DOLLARS, feeIn, feeTexts } from '../rules/fees';
import { recurrenceText } from '../rules/recurrenceText';
import { deleteAvailability } from '../state/availabilityWrites';

interface CalendarItemDetailsProps {
  item: CalendarItem;
  /**
   * In percent. Without it the share stays blank, though the fee is still shown.
   */
  commissionRate?: number;
  onClose: () => void;
  /**
   * Called for appointments only, as a window shows the delete button instead.
   */
  onView: (appointmentId: AppointmentId) => void;
}

export function CalendarItemDetails({ item, commissionRate, onClose, onView }: CalendarItemDetailsProps) {
  const { send, busy } = useWrite(deleteAvailability, {
    successText: t('Generic:success'),
    errorText: ownFailureText,
    onSuccess: onClose,
  });
  const own = useCurrency();
  // Fees are kept in dollars, so they can be shown unconverted as long as the doctor's own rate is
  // not known.
  const currency = own.known ? own : DOLLARS;
  // The fee is converted first and the commission taken off afterwards. An appointment of $10
  // booked at a rate of 6 shows 60 dinars, and a commission of 20 percent leaves a share of 48.
  const { fee, share } = feeTexts(feeIn(currency, item), commissionRate, currency);
  // These local dates feed the date and time fields. The duration is worked out from the entry's
  // unconverted times instead.
  const [start, end] = [convertToLocalJSDate(item.startTime), convertToLocalJSDate(item.endTime)];
  // An entry without a clinic takes place online. A clinic that has no name gives an empty text,
  // so that it is not mistaken for online.
  const place = item.clinic ? (item.clinic.name ?? '') : t('AppointmentDetails:online');

  // Only the confirm button has a handler, so nothing is sent when the doctor cancels.
  const askToDelete = (availabilityId: number) =>
    alert(t('AppointmentDetails:warning'), t('Calendar:confirmDeleteMsg'), [
      { text: t('AppointmentDetails:cancel'), style: 'cancel' },
      { text: t('AppointmentDetails:confirm'), style: 'destructive', onPress: () => send(availabilityId) },
    ]);

  return (
    <ItemPage
      fields={{
        timeSlot: <FixedField label="Calendar:timeSlotInterval" value={String(item.timeSlot ?? 30)} />,
        duration: <FixedField label="Calendar:duration" value={durationText(item)} />,
        date: <FixedField label="Availabilities:date" value={getDate(start)} />,
        startTime: <FixedField label="Calendar:startTime" value={getOnlyTimeForAvailability(start)} />,
        recurrence: <FixedField label="Calendar:recurrence" value={recurrenceText(item.recursive)} />,
        endTime: <FixedField label="Calendar:endTime" value={getOnlyTimeForAvailability(end)} />,
        fee: <FixedField label="Calendar:fee" value={fee} />,
        share: <FixedField label="Calendar:amountYouGet" value={share} />,
        place: <FixedField label="Calendar:clinic" value={place} />,
      }}
      action={
        'availability' in item ? (
          <Button
            main
            red
            text={t('healthRecords:delete')}
            loading={busy}
            disabled={busy}
            onPress={() => askToDelete(item.availabilityId)}
          />
        ) : (
          <Button main primary text={t('Calendar:view')} onPress={() => onView(item.appointmentId)} />
        )
      }
      busy={busy}
      onClose={onClose}
    />
  );
}
