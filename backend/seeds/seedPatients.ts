import { demoAccounts } from '../demoAccounts';
import { toCents } from '../model/money';
import { newPatient } from '../model/people';
import type { Patient } from '../model/State';
import { MINUTE } from '../model/time';
import { demoHash, identity } from './identity';

export const [AMAL, YOUSEF, KARIM, HUDA] = [11, 12, 13, 14] as const;

export function seedPatients(): Patient[] {
  const passwordHash = demoHash(demoAccounts.patient.password);
  return [
    newPatient(AMAL, {
      ...identity(101, ['Amal Ben Salem', 'أمل بن سالم'], {
        phoneNumber: demoAccounts.patient.phone,
        passwordHash,
        balance: toCents(120),
        promoBalance: toCents(15),
      }),
      gender: 'F',
      dateOfBirth: '14-03-1991',
      bloodGroup: 'A-positive',
      height: 165,
      weight: 62,
    }),
    // Yousef has too little credit for most doctors.
    newPatient(YOUSEF, {
      ...identity(102, ['Yousef Mahdi', 'يوسف المهدي'], {
        phoneNumber: '+218910000003',
        passwordHash,
        balance: toCents(8),
        promoBalance: toCents(4),
      }),
      gender: 'M',
      dateOfBirth: '02-11-1978',
      bloodGroup: 'O-negative',
      bloodDonor: true,
    }),
    // Karim signs in through a provider, and cannot book until he has a phone number.
    newPatient(KARIM, identity(103, ['Karim Trabelsi', 'كريم الطرابلسي'], {})),
    // Huda's sessions end after a minute, so that one can try what happens then.
    newPatient(HUDA, {
      ...identity(104, ['Huda Swehli', 'هدى السويحلي'], {
        phoneNumber: '+218910000005',
        passwordHash,
        balance: toCents(30),
        sessionLife: MINUTE,
      }),
      gender: 'F',
      dateOfBirth: '30-06-1960',
      bloodGroup: 'B-positive',
    }),
  ];
}
