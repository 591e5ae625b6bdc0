import { useRef, useState } from 'react';
import { ownFailureText } from '@/foundation/api';
import { useNow } from '@/foundation/clock';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import type { DoctorProfile } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import {
  defaultValues,
  placeIn,
  placesFor,
  requestOf,
  spanOf,
  type AvailabilityValues,
} from '../rules/availabilityValues';
import { minutesIn } from '../rules/durationText';
import { feeIn, moneyText } from '../rules/fees';
import { openAtFee, saveAvailability, SLOT_NOT_AVAILABLE } from '../state/availabilityWrites';
import { useCalendar } from './useCalendar';
import { useCurrency } from './useCurrency';

export function useAvailabilityForm(profile: DoctorProfile, onSaved: () => void) {
  const [chosen, setChosen] = useState<Partial<AvailabilityValues>>({});
  const values = { ...defaultValues(useNow()), ...chosen };
  const [lastTimeChanged, setLastTimeChanged] = useState<'startTime' | 'endTime'>();
  const [hasTried, setHasTried] = useState(false);
  const currency = useCurrency();
  const country = useAppSelector((state) => state.LocalizationReducer.country_code);
  const places = placesFor(profile.type, country, useCalendar().data?.clinics);
  const place = placeIn(places, values.placeId, country);

  function wordFailure(failure: unknown) {
    // If the hours are taken, `saveAvailability` throws this text. If they are taken just after its check,
    // the text is in the answer by which the server refuses the save.
    if (JSON.stringify(failure)?.includes(SLOT_NOT_AVAILABLE))
      return t('Calendar:errors:slotNotAvailableMessage');
    const fee = openAtFee(failure);
    if (fee === undefined) return ownFailureText(failure);
    return `${t('Calendar:errors:openOnOtherTerms')} ${moneyText(feeIn(currency, { fee }), currency)}`;
  }

  const { send, busy } = useWrite(saveAvailability, {
    successText: ({ byEarlierTry }) =>
      t(byEarlierTry ? 'AppointmentDetails:doneByEarlierTry' : 'Generic:success'),
    errorText: wordFailure,
    onSuccess: onSaved,
  });

  function change(changed: Partial<AvailabilityValues>) {
    setChosen({ ...chosen, ...changed });
    if (changed.startTime) setLastTimeChanged('startTime');
    if (changed.endTime) setLastTimeChanged('endTime');
  }

  const minutes = minutesIn(spanOf(values));
  /** The chosen hours are shorter than one slot, so nobody could book them. */
  const hasNoSlot = minutes >= 0 && minutes < Number(values.timeSlot);

  const firstWrong = useRef<FieldHandle>(null);

  /** Sends the hours even if they end before they start: the server's check decides about times. */
  function save() {
    setHasTried(true);
    if (place && !hasNoSlot)
      return send(JSON.stringify(requestOf({ ...values, placeId: place.id }, currency)));
    showToast('error', t('settingsScreen:fixErrorFirst'));
    firstWrong.current?.comeIntoView?.();
  }

  const timeError = (time: 'startTime' | 'endTime') =>
    time === lastTimeChanged && minutes < 0 ? t(`Calendar:errors:${time}`) : '';
  const placeError = t(places.length > 0 ? 'AppointmentDetails:selectClinic' : 'Doctors:noClinicAvailable');
  const errors = {
    timeSlot: hasNoSlot ? t('Calendar:errors:notAllowedTimeSlotForSelectedDuration') : '',
    startTime: timeError('startTime'),
    endTime: timeError('endTime'),
    place: hasTried && !place ? placeError : '',
  };

  /** Marks the field that prevents saving, so that `save` can scroll to it. */
  const refs = hasNoSlot ? { timeSlot: firstWrong } : { place: firstWrong };

  return { values, change, errors, refs, places, place, currency, save, busy };
}
