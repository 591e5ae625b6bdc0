/*
 * Produces the compact rows from which the seeded doctors are built. Hand-written specialists come
 * first, then generalists and sole specialists whose details are computed from their place in a
 * name list, then as many numbered extras as the caller asks for. The computed values are
 * deterministic, so each start gives the same doctors. Ids run on from one group to the next,
 * which makes the length and order of the name lists matter.
 */
import type { ClinicId, CountryCode, DoctorId, DoctorType, Gender, SpecialityId, Usd } from '@/records';
import { demoAccounts } from '../demoAccounts';
import { DoctorKind } from '../model/doctors';

/**
 * SAMIR must stay the highest of these ids: the generalists count up from it, taking 27 to 38, and
 * the sole specialists follow with 39 to 48.
 */
export const [OMAR, HANA, TARIQ, LEILA, MUSTAFA, NADIA, SAMIR] = [21, 22, 23, 24, 25, 26, 27] as const;

export interface DoctorRow {
  id: DoctorId;
  name: readonly [en: string, ar: string];
  gender: Gender;
  /** The doctor's specialities. He is known for the first one. */
  holds: [Holding, ...Holding[]];
  type: DoctorType;
  /**
   * In dollars. Null means that there is no standing fee, whereas 0 is a real fee of nothing.
   */
  fee: Usd | null;
  /** Whether the doctor has online hours every day. */
  daily?: boolean;
  /** The clinics at which the doctor has hours every day. */
  clinics?: ClinicId[];
  rating: [average: number, count: number];
  country?: CountryCode;
  /**
   * When left out, `doctorOf` derives a number from the id.
   */
  phone?: string;
  balance?: Usd;
}
type Holding = [speciality: SpecialityId, since: number];

const SPECIALISTS: DoctorRow[] = [
  {
    id: OMAR,
    name: ['Omar El Fitouri', 'عمر الفيتوري'],
    gender: 'M',
    holds: [
      [3, 2008],
      [301, 2012],
      [302, 2015],
      [1, 2004],
    ],
    type: DoctorKind.BOTH,
    fee: 20,
    rating: [4.6, 12],
    phone: demoAccounts.doctor.phone,
    balance: 340,
  },
  {
    id: HANA,
    name: ['Hana Gharbi', 'هناء الغربي'],
    gender: 'F',
    holds: [
      [2, 2011],
      [201, 2013],
    ],
    type: DoctorKind.ONLINE,
    fee: 15,
    daily: true,
    rating: [4.9, 31],
    phone: '+218920000004',
    balance: 90,
  },
  {
    id: TARIQ,
    name: ['Tariq Obeidi', 'طارق العبيدي'],
    gender: 'M',
    holds: [[4, 2001]],
    type: DoctorKind.BOTH,
    fee: 10,
    daily: true,
    clinics: [1, 5],
    rating: [4.2, 8],
  },
  {
    id: LEILA,
    name: ['Leila Chebbi', 'ليلى الشابي'],
    gender: 'F',
    holds: [[5, 2016]],
    type: DoctorKind.ONLINE,
    fee: 0,
    daily: true,
    rating: [0, 0],
    country: 'TN',
  },
  {
    id: MUSTAFA,
    name: ['Mustafa Qadiri', 'مصطفى القادري'],
    gender: 'M',
    holds: [[8, 1996]],
    type: DoctorKind.CLINIC,
    fee: null,
    clinics: [2],
    rating: [3.8, 5],
  },
  {
    id: NADIA,
    name: ['Nadia Zwai', 'نادية الزوي'],
    gender: 'F',
    holds: [[6, 2010]],
    type: DoctorKind.BOTH,
    fee: 30,
    rating: [4.4, 17],
  },
];

/** The doctors of general medicine, a man and a woman in turn. */
const GENERALISTS = [
  ['Samir Darwish', 'سمير درويش'],
  ['Fatma Kikhia', 'فاطمة الكيخيا'],
  ['Adel Masri', 'عادل المصري'],
  ['Maha Najjar', 'مها النجار'],
  ['Khalid Sharif', 'خالد الشريف'],
  ['Sana Bouzid', 'سناء بوزيد'],
  ['Ibrahim Gaddar', 'إبراهيم قدار'],
  ['Wafa Mansour', 'وفاء منصور'],
  ['Ziad Khoury', 'زياد خوري'],
  ['Rim Ayari', 'ريم العياري'],
  ['Hatem Lamin', 'حاتم الأمين'],
  ['Dalal Awad', 'دلال عوض'],
] as const;

/**
 * Spreads the values so that lists have something to sort and filter. Turn 0 is a man with fee 5,
 * clinic 1 and a rating of 2.5 from 3 votes; turn 11 is a woman with fee 60, clinic 6 and 5.0 from
 * 25 votes. Rounding before the division by 10 leaves one decimal: turn 1 gives 27.27, then 27,
 * then 2.7.
 */
const generalist = (id: DoctorId, name: DoctorRow['name'], turn: number): DoctorRow => ({
  id,
  name,
  gender: turn % 2 ? 'F' : 'M',
  holds: [[1, 2000 + turn]],
  type: DoctorKind.BOTH,
  fee: 5 * (turn + 1),
  daily: true,
  clinics: [(turn % 6) + 1],
  rating: [Math.round(25 + (25 * turn) / 11) / 10, 3 + 2 * turn],
  country: ['EG', 'LY', 'TN', 'JO'][turn % 4],
});

/** One doctor for each other speciality, a woman and a man in turn. Urology has none, to show the empty page. */
const SOLE_SPECIALISTS = [
  [7, 'Salma Werfalli', 'سلمى الورفلي'],
  [9, 'Nabil Zintani', 'نبيل الزنتاني'],
  [10, 'Asma Tarhuni', 'أسماء الترهوني'],
  [11, 'Faraj Barasi', 'فرج البرعصي'],
  [12, 'Najat Misrati', 'نجاة المصراتي'],
  [13, 'Anas Sahli', 'أنس الساحلي'],
  [14, 'Mariam Ghariani', 'مريم الغرياني'],
  [15, 'Jamal Darsi', 'جمال الدرسي'],
  [16, 'Iman Houni', 'إيمان الهوني'],
  [17, 'Walid Magrahi', 'وليد المقرحي'],
] as const;

/**
 * The id depends on the number of generalists, so adding one there moves all of these. Turn 1
 * becomes doctor 40, a man with fee 25 and a rating of 4.1 from 7 votes.
 */
const soleSpecialists = SOLE_SPECIALISTS.map(([speciality, en, ar], turn): DoctorRow => ({
  id: SAMIR + GENERALISTS.length + turn,
  name: [en, ar],
  gender: turn % 2 ? 'M' : 'F',
  holds: [[speciality, 2005 + turn]],
  type: DoctorKind.ONLINE,
  fee: 20 + 5 * (turn % 3),
  daily: true,
  rating: [(40 + (turn % 5)) / 10, 6 + turn],
}));

/**
 * Well above the ids of the fixed doctors, which end at 48, so extras cannot collide with them.
 */
const FIRST_EXTRA_ID = 1000;

/** Numbered namesakes of the generalists, for long lists. */
const extraGeneralists = (count: number) =>
  Array.from({ length: Math.ceil(count / GENERALISTS.length) }, (_, round) =>
    GENERALISTS.map(([en, ar], turn) => {
      // Asking for 15 extras builds two rounds of 12 and cuts them to ids 1000 to 1014, the last
      // being "Adel Masri 3". Numbering starts at 2 because the plain name is the first, and the
      // number also keeps the e-mail addresses made by `identity` apart.
      const id = FIRST_EXTRA_ID + round * GENERALISTS.length + turn;
      return generalist(id, [`${en} ${round + 2}`, `${ar} ${round + 2}`], turn);
    }),
  )
    .flat()
    .slice(0, count);

export const doctorTable = (extraDoctors: number) => [
  ...SPECIALISTS,
  ...GENERALISTS.map((name, turn) => generalist(SAMIR + turn, name, turn)),
  ...soleSpecialists,
  ...extraGeneralists(extraDoctors),
];
