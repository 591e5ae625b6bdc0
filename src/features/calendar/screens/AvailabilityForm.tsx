/*
 * Draws the form in which a doctor enters a new availability window. Values, errors, places and
 * saving come from `useAvailabilityForm`, and each field hands its new value back through
 * `change`, so the component keeps no state itself. Duration and share are worked out from the
 * current values on each render. The fee is converted to dollars when it is sent, so the save
 * button stays disabled while the currency is loading or has failed; after a failure a row offers
 * a retry.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { DateField } from '@/components/DateField';
import { FixedField } from '@/components/FixedField';
import { Picker, type PickerProps } from '@/components/Picker';
import { RetryRow } from '@/components/RetryRow';
import { TimeField } from '@/components/TimeField';
import { useNow } from '@/foundation/clock';
import { PICKER_LIST } from '@/foundation/config/PICKER_LIST';
import { dateAfter3Months } from '@/foundation/format/fromNow';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { DoctorProfile } from '@/records';
import { ItemPage } from '../components/ItemPage';
import { useAvailabilityForm } from '../hooks/useAvailabilityForm';
import { spanOf, type AvailabilityValues } from '../rules/availabilityValues';
import { durationText } from '../rules/durationText';
import { feeTexts } from '../rules/fees';
import { recurrenceText } from '../rules/recurrenceText';

/**
 * Swaps the two parts of each entry: the amount becomes the id that the picker reports, and the
 * text becomes the name that is matched with `selectedValue`.
 */
const FEES = PICKER_LIST.FEE.map(({ id, name }) => ({ id: name, name: id }));

interface AvailabilityFormProps {
  /**
   * Its `type` decides which places are on offer, its `commissionRate` the share.
   */
  profile: DoctorProfile;
  /**
   * Also handed to the hook as `onSaved`, so a successful save closes the page.
   */
  onClose: () => void;
}

export function AvailabilityForm({ profile, onClose }: AvailabilityFormProps) {
  const { values, change, errors, refs, places, place, currency, save, busy } = useAvailabilityForm(
    profile,
    onClose,
  );
  const now = useNow();
  // The entered fee is already in the doctor's currency and must not be converted again. With a
  // fee of 10 and a commission of 20 percent the share is 8; without a known commission it stays
  // blank.
  const { fee, share } = feeTexts(values.fee, profile.commissionRate, currency);

  // The field's own props are spread last so that they win over these defaults, as `noSearch:
  // false` does for the place.
  const choice = <Id extends string | number>(picker: PickerProps<Id>) => (
    <Picker noSearch disabled={busy} containerStyle={styles.picker} {...picker} />
  );
  // `name` is at once the key of the value, of its error and of the label's translation, so the
  // three must keep the same spelling.
  const time = (name: 'startTime' | 'endTime') => (
    <TimeField
      narrow
      label={t(`Calendar:${name}`)}
      value={values[name]}
      minuteInterval={30}
      error={errors[name]}
      disabled={busy}
      onChange={(chosen) => change({ [name]: chosen })}
    />
  );

  return (
    <ItemPage
      fields={{
        timeSlot: choice({
          ref: refs.timeSlot,
          title: t('Calendar:timeSlotInterval'),
          list: PICKER_LIST.TIME_SLOT,
          selectedValue: String(values.timeSlot),
          error: errors.timeSlot,
          // A chosen interval is a text such as '15', while the default is the number 30. That is
          // why the selected value goes through `String`, and why the hook compares it through
          // `Number`.
          onValueChange: (_, id) => change({ timeSlot: id as AvailabilityValues['timeSlot'] }),
        }),
        duration: <FixedField label="Calendar:duration" value={durationText(spanOf(values))} />,
        date: (
          <DateField
            narrow
            label={t('Availabilities:date')}
            value={values.date}
            minimumDate={new Date(now)}
            maximumDate={dateAfter3Months(now)}
            disabled={busy}
            onChange={(date) => change({ date })}
          />
        ),
        startTime: time('startTime'),
        recurrence: choice({
          title: t('Calendar:recurrence'),
          list: PICKER_LIST.RECURSIVE,
          selectedValue: recurrenceText(values.recursive),
          // Only the id is stored, but the picker is told its selection by name, so
          // `recurrenceText` looks the name up again from the id.
          onValueChange: (_, id) => change({ recursive: id as AvailabilityValues['recursive'] }),
        }),
        endTime: time('endTime'),
        fee: choice({
          title: t('Calendar:fee'),
          list: FEES,
          selectedValue: String(values.fee),
          boxText: fee,
          onValueChange: (_, amount) => change({ fee: amount }),
        }),
        share: <FixedField label="Calendar:amountYouGet" value={share} />,
        place: choice({
          ref: refs.place,
          title: t('Calendar:clinic'),
          list: places,
          noSearch: false,
          selectedValue: place?.name ?? '',
          error: errors.place,
          // The hook looks the stored id up among the places. The default is online, which a
          // clinic doctor in Libya is not offered, so his box stays empty until he picks a clinic.
          onValueChange: (_, placeId) => change({ placeId }),
        }),
      }}
      notice={currency.failed && <RetryRow onRetry={currency.reload} />}
      action={
        <Button
          main
          green
          text={t('healthRecords:save')}
          loading={busy || currency.loading}
          disabled={busy || currency.loading || currency.failed}
          onPress={save}
        />
      }
      busy={busy}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  picker: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
});
