/*
 * Builds the record of a doctor, with the availability packed into it as JSON text.
 * `recentAvailability` splits the doctor's windows into online ones and those of each clinic. Both
 * kinds go through `recentSlots`, which cuts them into slots and keeps the first few days.
 */
import type {
  AvailabilitySlot,
  ClinicAvailability,
  DoctorDTO,
  JsonText,
  RecentAvailability,
} from '@/records';
import type { Call } from '../http/resource';
import { onlineFees, onlineWindows } from '../model/doctors';
import { toDollars } from '../model/money';
import { freeTimeOf, slotsOf } from '../model/slots';
import type { Clinic, Doctor, State, Window } from '../model/State';
import { startOfLibyanDay, toServerTime } from '../model/time';
import { pictureAddress } from './addresses';
import { holdingsView } from './holdingsView';

const RECENT_DAYS = 3;

/** All slots, free or taken, of the next days that have any. */
function recentSlots(state: State, doctor: Doctor, windows: Window[]): AvailabilitySlot[] {
  const slots = slotsOf(windows);
  // Keeps the first three different days in the order of the slots. Days without slots do not
  // count: slots on Monday, Monday, Thursday, Friday and Sunday leave Monday, Thursday and Friday.
  const days = [...new Set(slots.map(({ start }) => startOfLibyanDay(start)))].slice(0, RECENT_DAYS);
  const isFree = freeTimeOf(state, doctor);
  return slots
    .filter(({ start }) => days.includes(startOfLibyanDay(start)))
    .map((slot) => ({
      id: slot.id,
      startTime: toServerTime(slot.start),
      endTime: toServerTime(slot.end),
      fee: toDollars(slot.window.fee),
      isSlotFree: isFree(slot),
    }));
}

/**
 * The clinic has to come from the doctor's own windows, as it does in `recentAvailability`. With
 * no window, `Math.min` would give Infinity as the lowest fee.
 */
function clinicAvailability(state: State, doctor: Doctor, clinic: Clinic): ClinicAvailability {
  const windows = doctor.windows.filter((window) => window.clinic === clinic);
  return {
    clinicId: clinic.id,
    clinicNameEn: clinic.name.en,
    clinicNameAr: clinic.name.ar,
    clinicDescription: JSON.stringify({ phone: clinic.phone }),
    clinicAddress: JSON.stringify({ city: clinic.city.en, cityAr: clinic.city.ar }),
    minFee: toDollars(Math.min(...windows.map(({ fee }) => fee))),
    clinicSubscription: clinic.subscription,
    availabilities: recentSlots(state, doctor, windows),
  };
}

function recentAvailability(state: State, doctor: Doctor): RecentAvailability {
  const fees = onlineFees(doctor);
  // The empty array drops windows without a clinic, and the set keeps each clinic once: windows at
  // A, nowhere, A and B give A and B. Clinics with no slots are then left out.
  const clinicAvailabilities = [...new Set(doctor.windows.flatMap(({ clinic }) => clinic ?? []))]
    .map((clinic) => clinicAvailability(state, doctor, clinic))
    .filter(({ availabilities }) => availabilities.length > 0);
  // `maxFee` covers online fees only. When there are none it is undefined, and `JSON.stringify`
  // leaves it out of the text.
  return {
    hasAvailabilityForClinic: clinicAvailabilities.length > 0,
    maxFee: fees ? toDollars(fees.highest) : undefined,
    onlineAvailabilities: fees
      ? { minFee: toDollars(fees.lowest), availabilities: recentSlots(state, doctor, onlineWindows(doctor)) }
      : {},
    clinicAvailabilities,
  };
}

/** A doctor as everybody may see one. */
export function doctorView(c: Call, doctor: Doctor) {
  const { language, state } = c.var;
  const thisYear = new Date().getUTCFullYear();
  // The rating is rounded to one decimal: 4.26 becomes 4.3. Experience counts from the earliest
  // holding, so 2012 and 2020 give 18 years in 2030. Having `thisYear` in the minimum gives 0 for
  // a doctor without holdings, and keeps a later year from giving a negative number.
  return {
    id: doctor.id,
    ...doctor.name[language],
    title: doctor.title?.[language],
    gender: doctor.gender,
    biography: doctor.biography[language],
    user: { id: doctor.account.id, imageUrl: pictureAddress(c, doctor.account) },
    specialities: holdingsView(c, doctor),
    avgRating: Math.round(doctor.rating.average * 10) / 10,
    doctorRatingCount: doctor.rating.count,
    yearOfExperience: thisYear - Math.min(thisYear, ...doctor.holdings.map(({ since }) => since)),
    countryLocated: doctor.account.country,
    bookingCommission: toDollars(doctor.bookingCommission),
    certifications: doctor.certificates.map(({ title, year }) => ({ title: title[language], year })),
    recentAvailability: JSON.stringify(recentAvailability(state, doctor)) as JsonText<RecentAvailability>,
  } satisfies DoctorDTO;
}
