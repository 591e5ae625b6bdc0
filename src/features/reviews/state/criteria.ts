import type { TranslationKey } from '@/foundation/i18n';
import type { ReviewCriterion } from '@/records';

/** What a patient rates, in the order of the page. */
export const CRITERIA: { field: ReviewCriterion; label: TranslationKey }[] = [
  { field: 'callQuality', label: 'encounterScr:callQuality' },
  { field: 'accurateDiagnosis', label: 'encounterScr:accuracy' },
  { field: 'effectiveness', label: 'encounterScr:effectiveness' },
  { field: 'effectiveAnswering', label: 'encounterScr:answer' },
  { field: 'punctuality', label: 'encounterScr:punctuality' },
  { field: 'problemExplanation', label: 'encounterScr:explain' },
];
