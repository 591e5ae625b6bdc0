/*
 * Builds the fixed list of clinics from short tuples, deriving most details from the id. Phone and
 * street numbers contain the id, and the phone pattern suits one digit only, since a two-digit id
 * would lengthen the number. The position table also decides whether a clinic has a picture.
 * Emergency care goes to odd ids, admission to clinics 1 and 2, and the ambulance to clinic 1.
 */
import type { ClinicId } from '@/records';
import type { Clinic } from '../model/State';

const BY_TELEPHONE = 0;
const IN_THE_APP = 1;

/** Clinic 7 has no position, and no picture either. */
const POSITIONS: Record<ClinicId, Clinic['position']> = {
  1: { latitude: 32.8925, longitude: 13.1802 },
  2: { latitude: 32.1167, longitude: 20.0667 },
  3: { latitude: 32.3754, longitude: 15.0925 },
  4: { latitude: 27.0377, longitude: 14.4283 },
  5: { latitude: 32.7522, longitude: 12.7278 },
  6: { latitude: 32.8674, longitude: 13.1429 },
  8: { latitude: 32.6486, longitude: 14.2619 },
};

/**
 * Each clinic gets three neighbouring services, starting at id % 3. Clinic 1 has X-ray, ultrasound
 * and ECG; clinic 3 starts at blood tests. The furthest start is 2, so five entries are just
 * enough for a full slice.
 */
const SERVICES = [
  { en: 'Blood tests', ar: 'تحاليل الدم' },
  { en: 'X-ray', ar: 'الأشعة السينية' },
  { en: 'Ultrasound', ar: 'الموجات فوق الصوتية' },
  { en: 'ECG', ar: 'تخطيط القلب' },
  { en: 'Vaccinations', ar: 'التطعيمات' },
];

/** No endpoint changes a clinic, so all servers of a process share them. */
export const clinics: Clinic[] = (
  [
    [1, 'Zahrat Al Bahr Clinic', 'مصحة زهرة البحر', 'Tripoli', 'طرابلس', IN_THE_APP],
    [2, 'Nakheel Medical Centre', 'مركز النخيل الطبي', 'Benghazi', 'بنغازي', IN_THE_APP],
    [3, 'Rimal Clinic', 'مصحة الرمال', 'Misrata', 'مصراتة', IN_THE_APP],
    [4, 'Fezzan Care Centre', 'مركز فزان للرعاية', 'Sabha', 'سبها', IN_THE_APP],
    [5, 'Zaytuna Clinic', 'مصحة الزيتونة', 'Zawiya', 'الزاوية', BY_TELEPHONE],
    [6, 'Yasmin Clinic', 'مصحة الياسمين', 'Tripoli', 'طرابلس', IN_THE_APP],
    [7, 'Wadi Clinic', 'مصحة الوادي', 'Derna', 'درنة', BY_TELEPHONE],
    [8, 'Lebda Family Clinic', 'مصحة لبدة للأسرة', 'Al Khums', 'الخمس', IN_THE_APP],
  ] as const
).map(([id, en, ar, cityEn, cityAr, subscription]) => ({
  id,
  name: { en, ar },
  city: { en: cityEn, ar: cityAr },
  phone: `+21821000000${id}`,
  subscription,
  street: { en: `${10 + id} Hospital Street`, ar: `${10 + id} شارع المستشفى` },
  position: POSITIONS[id] ?? null,
  picturePath: POSITIONS[id] ? '/art/clinic.svg' : null,
  facilities: { admission: id <= 2, emergency: id % 2 === 1, ambulance: id === 1, labs: true },
  services: SERVICES.slice(id % 3, (id % 3) + 3),
}));
