/*
 * Expands the rows of the doctor table into complete doctors with account, holdings, certificate,
 * windows and reviews. `seedDoctors` is the entry point and passes each row through `doctorOf`,
 * which converts dollars to cents and derives what the row leaves out from its id and its first
 * speciality. The support agent takes the same path but is added separately.
 */
import { demoAccounts } from '../demoAccounts';
import { SUPPORT_AGENT_ID } from '../model/chats';
import { DoctorKind } from '../model/doctors';
import { toCents } from '../model/money';
import type { Doctor } from '../model/State';
import { DAY } from '../model/time';
import { byId } from './byId';
import { doctorTable, HANA, OMAR, type DoctorRow } from './doctorTable';
import { demoHash, identity } from './identity';
import { seedWindows } from './seedWindows';
import { specialities } from './specialities';

/**
 * Newest first: the comments are dated 4, 13, 22, 31 and 40 days back. Their number is independent
 * of the rating count in the row.
 */
const COMMENTS: Record<number, string[]> = {
  [OMAR]: [
    'He explained my ECG in words that I could understand.',
    'طبيب متمكن، استمع إليّ حتى النهاية وطمأنني.',
    'On time, calm and thorough. My father trusts him.',
    'عدّل لي دواء الضغط وتحسنت خلال أسبوع. بارك الله فيه.',
    'The call began a few minutes late, but he took all the time we needed.',
  ],
  [HANA]: [
    'I felt listened to from the first minute.',
    'ساعدتني كثيرًا في التعامل مع القلق. أنصح بها.',
    'Her breathing exercises have given me my sleep back.',
    'دكتورة لطيفة وتحترم الخصوصية.',
    'Kind, practical and never in a hurry.',
  ],
};

const SUPPORT_AGENT: DoctorRow = {
  id: SUPPORT_AGENT_ID,
  name: ['Medical Support', 'طبيب مساعد'],
  gender: 'M',
  holds: [[1, 2010]],
  type: DoctorKind.ONLINE,
  fee: null,
  rating: [0, 0],
  phone: '+218920000009',
};

/**
 * The default password is shared, so thanks to the cache in `demoHash` even many extra doctors
 * cost only one slow hash.
 */
function doctorOf(row: DoctorRow, now: number, password = demoAccounts.doctor.password): Doctor {
  // The first holding sets the field in the biography and certificate, and its year also gives the
  // birth year: 2008 makes 1978.
  const [[specialityId, since]] = row.holds;
  const field = byId(specialities, specialityId).name;
  // Several ids come from the row's: doctor 21 has account 201 and holdings 210 to 213. Steps of
  // ten leave room for ten holdings before they would meet the next doctor's.
  return {
    role: 'ROLE_DOCTOR',
    id: row.id,
    ...identity(row.id + 180, row.name, {
      phoneNumber: row.phone ?? `+21892${String(row.id).padStart(7, '0')}`,
      passwordHash: demoHash(password),
      country: row.country ?? 'LY',
      balance: toCents(row.balance ?? 0),
    }),
    gender: row.gender,
    dateOfBirth: `12-05-${since - 30}`,
    title: row.id % 2 ? { en: 'Consultant', ar: row.gender === 'F' ? 'استشارية' : 'استشاري' } : null,
    biography: {
      en: `I have worked in ${field.en.toLowerCase()} since ${since}. I take time to listen, and explain each step in plain words.`,
      ar: `أعمل في مجال ${field.ar} منذ عام ${since}. أحرص على الإصغاء وشرح كل خطوة بكلمات واضحة.`,
    },
    medicalLicenseNumber: `${since}${row.id}`,
    type: row.type,
    public: true,
    commissionRate: 20,
    bookingCommission: toCents(2),
    standingFee: row.fee === null ? null : toCents(row.fee),
    holdings: row.holds.map(([id, year], index) => ({
      id: row.id * 10 + index,
      speciality: byId(specialities, id),
      since: year,
    })),
    certificates: [
      {
        id: row.id * 10,
        title: { en: `Board certificate in ${field.en.toLowerCase()}`, ar: `شهادة البورد في ${field.ar}` },
        year: since,
        picture: null,
        announcedPicture: null,
        artPath: row.id === OMAR ? '/art/certificate.svg' : undefined,
      },
    ],
    windows: seedWindows(row, now),
    rating: { average: row.rating[0], count: row.rating[1] },
    reviews: (COMMENTS[row.id] ?? []).map((comment, index) => ({
      comment,
      writtenAt: now - (4 + 9 * index) * DAY,
    })),
  };
}

/**
 * `public` comes after the spread so that it overrides the true set by `doctorOf`. The agent has a
 * password of its own.
 */
export const seedDoctors = (now: number, extraDoctors: number): Doctor[] => [
  ...doctorTable(extraDoctors).map((row) => doctorOf(row, now)),
  { ...doctorOf(SUPPORT_AGENT, now, 'support-demo'), public: false },
];
