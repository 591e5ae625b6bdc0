import { getDoctorType } from '@/features/profiles/state/getDoctorType';
import { DoctorClinicStatus } from '@/features/clinics/state/DoctorClinicStatus';
import { toServerFormat } from '@/foundation/format/DateUtils';
import { convertToServerOnlyDate } from '@/foundation/format/dates';
import { local } from '@/foundation/format/readDate';
import { isRTL, t } from '@/foundation/i18n';
import type { Clinic, ClinicId, DoctorAvailabilityRequest, ServerDate } from '@/records';
import { toDollars, type Currency } from './fees';

export const ONLINE = '0';

export interface Place {
  id: ClinicId | typeof ONLINE;
  name: string;
}

/** What a doctor enters for a new availability window. Day and times are in the phone's time zone. */
export interface AvailabilityValues extends Pick<DoctorAvailabilityRequest, 'timeSlot' | 'recursive'> {
  date: ServerDate;
  /** "HH:mm" */
  startTime: string;
  /** "00:00" is the midnight after `date`. */
  endTime: string;
  /** In the doctor's currency. */
  fee: number;
  placeId: Place['id'];
}

export const defaultValues = (now: number): AvailabilityValues => ({
  timeSlot: 30,
  date: convertToServerOnlyDate(new Date(now)),
  startTime: '09:00',
  endTime: '10:00',
  recursive: 0,
  fee: 10,
  placeId: ONLINE,
});

const online = (): Place => ({ id: ONLINE, name: t('AppointmentDetails:online') });

/** Where a doctor of this type can open a window: online or, in Libya, at clinics that have accepted him. */
export function placesFor(
  typeCode: number | null | undefined,
  country: string,
  clinics: Clinic[] = [],
): Place[] {
  const type = getDoctorType(typeCode);
  const first = type === 'Clinic' ? [] : [online()];
  if (type === 'Virtual' || country !== 'LY') return first;
  const accepted = clinics.filter(({ doctorStatus }) => doctorStatus === DoctorClinicStatus.ACCEPTED);
  return [
    ...first,
    ...accepted.map(({ id, name, nameAr }) => ({ id, name: (isRTL && nameAr) || name || '' })),
  ];
}

/** Abroad a clinic doctor has no choice, and opens his windows online. */
export const placeIn = (places: Place[], id: Place['id'], country: string) =>
  places.find((place) => place.id === id) ?? (country === 'LY' ? undefined : online());

export const spanOf = ({ date, startTime, endTime }: AvailabilityValues) => ({
  startTime: toServerFormat(`${date} ${startTime}`),
  endTime: toServerFormat(local(`${date} ${endTime}`).add(endTime === '00:00' ? 1 : 0, 'day')),
});

export const requestOf = (values: AvailabilityValues, currency: Currency): DoctorAvailabilityRequest => ({
  doctorId: 0,
  ...spanOf(values),
  recursive: values.recursive,
  timeSlot: values.timeSlot,
  clinic: values.placeId === ONLINE ? null : { id: values.placeId },
  fee: toDollars(values.fee, currency),
  audioConsultation: false,
  videoConsultation: true,
  messageConsultation: true,
});
