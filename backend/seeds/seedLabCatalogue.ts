/*
 * Turns a nested table of lab names into categories with numeric ids, and puts a category without
 * labs in front.
 */
import type { LabCategory } from '@/records';
import { OTHER_DIAGNOSTICS } from '../model/VisitNotes';

const CATALOGUE = {
  Blood: {
    Count: ['CBC', 'Haemoglobin', 'ESR'],
    Chemistry: ['Glucose', 'HbA1c', 'Creatinine', 'Cholesterol'],
  },
  Urine: { General: ['Urinalysis', 'Culture'] },
  Imaging: { 'X-ray': ['Chest', 'Hand'], Ultrasound: ['Abdomen', 'Thyroid'] },
};

export function seedLabCatalogue(): LabCategory[] {
  let subCategoryId = 100;
  // Ids follow the order of the table: CBC gets 1001, Glucose 1004, Urinalysis 1008. The seeded
  // visit notes repeat these numbers, so an insertion before them breaks the match.
  let labId = 1000;
  const categories = Object.entries(CATALOGUE).map(([category, subCategories], place) => ({
    id: place + 2,
    name: category,
    labs: Object.entries(subCategories).map(([subCategory, labs]) => ({
      id: ++subCategoryId,
      name: subCategory,
      labs: labs.map((name) => ({ id: ++labId, name, selected: false })),
    })),
  }));
  return [{ ...OTHER_DIAGNOSTICS, labs: [] }, ...categories];
}
