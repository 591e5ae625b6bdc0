/**
 * The server sends a clinic's slots in two shapes: in the doctor's record and as a list for a month. This file
 * turns both into `ClinicSlot`s.
 */
import { freeClinics } from '@/features/clinics/state/freeClinics';
import { parseJson } from '@/foundation/format/parseJson';
import type { ClinicAvailability, ClinicId, DoctorDTO, PatientAvailabilitySlot } from '@/records';
import type { ClinicSlot, Day } from '../state/types';
import { bookableSlots, dayOf, QUICK_DATES } from './slots';

/** Adds what the doctor's record knows of the slot's clinic. A slot without a clinic or a fee is dropped. */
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

/** The slots of the doctor's record that are still ahead, the earliest first. */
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

/** The same clinics, each with the free slots that the doctor's newest record has for it. */
export function withSlotsOf(doctor: DoctorDTO, clinics: ClinicAvailability[], now: number) {
  const free = freeClinics(doctor, {}, now);
  const slotsAt = (id: ClinicId) => free.find(({ clinicId }) => clinicId === id)?.availabilities ?? [];
  return clinics.map((clinic) => ({ ...clinic, availabilities: slotsAt(clinic.clinicId) }));
}

interface Search {
  /** The clinics that the search found. */
  clinics: ClinicAvailability[];
  /** Set if the search was for this clinic alone. */
  clinicId?: ClinicId;
  findAnother: boolean;
}

/**
 * The slots to choose from. The calendar (`findAnother`) offers those of the month. The nearest days keep to
 * the clinics that the search found, and use the doctor's record until the month is read.
 */
export function offeredSlots(
  month: PatientAvailabilitySlot[] | null,
  { clinics, clinicId, findAnother }: Search,
  now: number,
) {
  if (!month) return findAnother ? null : recentSlots(clinics, now);
  const isOffered = (id: ClinicId) =>
    findAnother ? (clinicId ?? id) === id : clinics.some((clinic) => clinic.clinicId === id);
  return month.flatMap((slot) => atItsClinic(slot, clinics)).filter((slot) => isOffered(slot.clinicId));
}

export interface QuickDay {
  day: Day;
  /** The first slot of each clinic that has one on that day. */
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

/** Compares place and time: several slots can share an id, and two clinics the same time. */
export const isSameSlot = (one: ClinicSlot, other?: ClinicSlot | null) =>
  one.clinicId === other?.clinicId && one.startDateTime === other.startDateTime;
