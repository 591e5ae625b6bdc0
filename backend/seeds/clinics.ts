import type { Clinic } from '../model/State';

const BY_TELEPHONE = 0;
const IN_THE_APP = 1;

/** No endpoint changes one, so all servers of a process share them. */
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
}));
