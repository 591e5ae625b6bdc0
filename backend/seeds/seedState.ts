import type { CommonState, FeatureState, State } from '../model/State';
import { Tokens } from '../model/Tokens';
import { clinics } from './clinics';
import * as featureSeeds from './featureSeeds';
import { seedAppointments } from './seedAppointments';
import { seedDoctors } from './seedDoctors';
import { seedNotifications } from './seedNotifications';
import { seedPatients } from './seedPatients';
import { seedWalletLines } from './seedWalletLines';
import { specialities } from './specialities';

export interface SeedOptions {
  /** What the location service answers; "none" makes it fail. */
  country?: string;
  /** How many more doctors of general medicine there are, for trying out a long list. */
  extraDoctors?: number;
  /** How many more past visits Amal has had with Omar, for trying out a long history. */
  extraAppointments?: number;
  /** How many more old messages there are between Amal and Omar, for trying out a long conversation. */
  extraMessages?: number;
  /** Whether answers leave out everything that the real server may leave out. */
  isMeagre?: boolean;
}

/** The demo data, with all times counted from now. All people in it are invented. */
export function seedState(options: SeedOptions = {}): State {
  const { country, extraDoctors = 0, extraAppointments = 0 } = options;
  const now = Date.now();
  const patients = seedPatients();
  const doctors = seedDoctors(now, extraDoctors);
  const common: CommonState = {
    startedAt: now,
    isMeagre: options.isMeagre ?? false,
    patients,
    doctors,
    specialities,
    clinics,
    appointments: seedAppointments(now, patients, doctors, extraAppointments),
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
  seedWalletLines(common);
  seedNotifications(common);
  const features = Object.entries(featureSeeds).map(([name, seed]) => [name, seed(common, options)]);
  return Object.assign(common, Object.fromEntries(features) as FeatureState);
}
