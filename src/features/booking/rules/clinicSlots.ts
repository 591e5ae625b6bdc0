/** A clinic's slots come in two shapes, with the doctor's record and by the month. Here they become one. */
import { freeClinics } from '@/features/clinics/state/freeClinics';
import { parseJson } from '@/foundation/format/parseJson';
import type { ClinicAvailability, ClinicId, DoctorDTO, PatientAvailabilitySlot } from '@/records';
import type { ClinicSlot, Day } from '../state/types';
import { bookableSlots, dayOf, QUICK_DATES } from './slots';

/** What a slot does not say of its clinic, the doctor's record may. Nothing for one without a clinic or a fee. */
function atItsClinic(slot: PatientAvailabilitySlot, clinics: ClinicAvailability[]): ClinicSlot[] {
  const { clinicId, fee } = slot;
  if (clinicId == null || fee == null) return [];
  const known = clinics.find((clinic) => clinic.clinicId === clinicId);
  return [
    {
      ...slot,
      clinicId,
      fee,
      clinicNameEn: known?.clinicNameEn || slot.clinicName,
      clinicNameAr: known?.clinicNameAr || slot.clinicName,
      clinicPhone: slot.clinicPhone || parseJson<{ phone?: string }>(known?.clinicDescription)?.phone,
      clinicSubscriptionType: slot.clinicSubscriptionType ?? known?.clinicSubscription,
    },
  ];
}

/** Those that came with the doctor's record and are still ahead, the earliest first. */
const recentSlots = (clinics: ClinicAvailability[], now: number) =>
  bookableSlots(
    clinics.flatMap(({ clinicId, availabilities }) =>
      availabilities.map(({ id, startTime, endTime, fee }) => ({
        availabilityId: id,
        startDateTime: startTime,
        endDateTime: endTime,
        fee,
        clinicId,
      })),
    ),
    now,
  ).flatMap((slot) => atItsClinic(slot, clinics));

/** The clinics with the slots that the doctor's record names now. */
export function withSlotsOf(doctor: DoctorDTO, clinics: ClinicAvailability[], now: number) {
  const free = freeClinics(doctor, {}, now);
  const slotsAt = (id: ClinicId) => free.find(({ clinicId }) => clinicId === id)?.availabilities ?? [];
  return clinics.map((clinic) => ({ ...clinic, availabilities: slotsAt(clinic.clinicId) }));
}

interface Road {
  /** Those that the search found. */
  clinics: ClinicAvailability[];
  /** The search was for this clinic alone. */
  clinicId?: ClinicId;
  findAnother: boolean;
}

/**
 * The calendar offers the month's answer. The nearest days keep to the clinics that the search found, and go by the
 * doctor's record for as long as there is no answer.
 */
export function offeredSlots(
  month: PatientAvailabilitySlot[] | null,
  { clinics, clinicId, findAnother }: Road,
  now: number,
) {
  if (!month) return findAnother ? null : recentSlots(clinics, now);
  const isOffered = (id: ClinicId) =>
    findAnother ? (clinicId ?? id) === id : clinics.some((clinic) => clinic.clinicId === id);
  return month.flatMap((slot) => atItsClinic(slot, clinics)).filter((slot) => isOffered(slot.clinicId));
}

export interface QuickDay {
  day: Day;
  /** The first of each clinic that has one on that day. */
  slots: ClinicSlot[];
}

export function quickDays(clinics: ClinicAvailability[], now: number): QuickDay[] {
  const all = recentSlots(clinics, now);
  return [...new Set(all.map(dayOf))].slice(0, QUICK_DATES).map((day) => ({
    day,
    slots: all
      .filter((slot) => dayOf(slot) === day)
      .filter(
        ({ clinicId }, place, ofDay) => ofDay.findIndex((slot) => slot.clinicId === clinicId) === place,
      ),
  }));
}

/** Slots can share an id, and two clinics a time. */
export const isSameSlot = (one: ClinicSlot, other?: ClinicSlot | null) =>
  one.clinicId === other?.clinicId && one.startDateTime === other.startDateTime;
