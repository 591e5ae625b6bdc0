import { toCents } from '../model/money';
import type { PromotionCode, State } from '../model/State';
import { DAY } from '../model/time';
import { Tokens } from '../model/Tokens';
import { seedAppointments } from './seedAppointments';
import { seedDoctors } from './seedDoctors';
import { seedPatients } from './seedPatients';
import { specialities } from './specialities';

export interface SeedOptions {
  /** What the location service answers; "none" makes it fail. */
  country?: string;
  /** So many more doctors of general medicine, for trying out a long list. */
  extraDoctors?: number;
}

const seedPromotionCodes = (now: number): PromotionCode[] => [
  { code: 'WELCOME', credit: toCents(5), expiresAt: Infinity, onceForEachAccount: true, usedBy: [] },
  { code: 'SUMMER', credit: toCents(10), expiresAt: now - 30 * DAY, onceForEachAccount: true, usedBy: [] },
  { code: 'FRIEND', credit: toCents(5), expiresAt: Infinity, onceForEachAccount: false, usedBy: [104] },
];

/** The demo data, with all times counted from now. Nobody in it exists. */
export function seedState({ country, extraDoctors = 0 }: SeedOptions = {}): State {
  const now = Date.now();
  const patients = seedPatients();
  const doctors = seedDoctors(now, extraDoctors);
  return {
    patients,
    doctors,
    specialities,
    appointments: seedAppointments(now, patients, doctors),
    promotionCodes: seedPromotionCodes(now),
    files: new Map(),
    sessions: new Tokens(),
    sentCodes: new Tokens(),
    phoneProofs: new Tokens(),
    socialTokens: new Tokens(),
    devices: new Map(),
    pushListeners: new Set(),
    country: country === 'none' ? null : country || 'LY',
    lastId: 100_000,
  };
}
