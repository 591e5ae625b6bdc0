/** The lists that the forms of health records choose from. Where there is an "Other", its id is 1. */
import type { Choice } from '../model/HealthRecord';

/**
 * Ids are places counted from 1, so inserting or reordering names changes what a stored id means.
 * New names belong at the end.
 */
export const choices = (...names: Array<[en: string, ar: string]>): Choice[] =>
  names.map(([en, ar], place) => ({ id: place + 1, name: { en, ar } }));

const OTHER: [string, string] = ['Other', 'أخرى'];
/**
 * Holds only while `OTHER` is the first argument of each list that has it.
 */
export const OTHER_ID = 1;

/**
 * The specimens refer to these ids by arithmetic: places 0 and 1 belong to type 2 (blood), 2 and 3
 * to type 3 (urine), 4 and 5 to type 4 (swab). A new lab type needs its two specimens in the
 * matching place.
 */
export const labTypes = choices(OTHER, ['Blood', 'دم'], ['Urine', 'بول'], ['Swab', 'مسحة']);

/** Two specimens for each lab type, and none for "Other". */
export const specimens = choices(
  ['Serum', 'مصل'],
  ['Whole blood', 'دم كامل'],
  ['Morning', 'عينة الصباح'],
  ['24 hours', '24 ساعة'],
  ['Throat', 'الحلق'],
  ['Nose', 'الأنف'],
).map((specimen, place) => ({ ...specimen, labTypeId: 2 + Math.floor(place / 2) }));

export const procedureNames = choices(
  OTHER,
  ['Appendectomy', 'استئصال الزائدة'],
  ['Caesarean', 'ولادة قيصرية'],
  ['Cataract surgery', 'جراحة الساد'],
  ['Knee arthroscopy', 'تنظير الركبة'],
);

export const procedureTypes = choices(['Surgery', 'جراحة'], ['Endoscopy', 'تنظير'], ['Dental', 'أسنان']);

export const procedureLocations = choices(
  ['Hospital', 'مستشفى'],
  ['Clinic', 'مصحة'],
  ['Abroad', 'خارج البلاد'],
);

export const medicationRoutes = choices(
  OTHER,
  ['Oral', 'عن طريق الفم'],
  ['Inhaled', 'استنشاق'],
  ['Injection', 'حقن'],
  ['On the skin', 'على الجلد'],
  ['Eye drops', 'قطرة للعين'],
);

/**
 * There is no "Other" here, so id 1 means "Once" and must not be compared with `OTHER_ID`.
 */
export const medicationFrequencies = choices(
  ['Once', 'مرة'],
  ['Twice', 'مرتين'],
  ['Three times', 'ثلاث مرات'],
  ['Four times', 'أربع مرات'],
  ['When needed', 'عند الحاجة'],
);
