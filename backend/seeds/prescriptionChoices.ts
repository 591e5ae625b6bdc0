/** The lists from which a doctor puts a prescription together. In those with an "Other", its id is 1. */
import type { NamedBoth } from '@/records';
import type { Choice } from '../model/HealthRecord';
import { choices, medicationFrequencies, medicationRoutes } from './recordChoices';

/**
 * Flattens the nested names but keeps the ids, so a choice has the same id here as in the list it
 * came from.
 */
const inBoth = (list: Choice[]): NamedBoth[] =>
  list.map(({ id, name }) => ({ id, nameEn: name.en, nameAr: name.ar }));

export const brands = inBoth(
  choices(
    ['Other', 'أخرى'],
    ['Paracetamol 500 mg', 'باراسيتامول'],
    ['Amoxicillin 500 mg', 'أموكسيسيلين'],
    ['Ibuprofen 400 mg', 'إيبوبروفين'],
    ['Salbutamol inhaler', 'بخاخ سالبوتامول'],
    ['Metformin 850 mg', 'ميتفورمين'],
    ['Amlodipine 5 mg', 'أملوديبين'],
    ['Vitamin D', 'فيتامين د'],
  ),
);

export const routes = inBoth(medicationRoutes);

/**
 * Not built with `inBoth`, because here the English text goes under `name` instead of `nameEn`.
 */
export const frequencies = medicationFrequencies.map(({ id, name }) => ({
  id,
  name: name.en,
  nameAr: name.ar,
}));

export const frequencyUnits = inBoth(choices(['a day', 'يوميًا'], ['a week', 'أسبوعيًا']));

/**
 * The id is the place in the list and not the count: 14 has id 11 and 30 has id 12. The locale tag
 * asks for Arabic-Indic digits.
 */
export const durations = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 14, 30].map((count, place): NamedBoth => ({
  id: place + 1,
  nameEn: String(count),
  nameAr: count.toLocaleString('ar-u-nu-arab'),
}));

const DUAL = 'يومان';

/**
 * "days" appears twice because Arabic has a separate form for two days. That fifth entry is
 * recognised by its Arabic name and marked `arabicOnly`, as in English it would repeat the second.
 */
export const durationUnits = inBoth(
  choices(['day', 'يوم'], ['days', 'أيام'], ['week', 'أسبوع'], ['month', 'شهر'], ['days', DUAL]),
).map((unit) => ({ ...unit, arabicOnly: unit.nameAr === DUAL }));
