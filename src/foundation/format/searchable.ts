import { latinDigits } from './latinDigits';

const MARKS_AND_BLANKS = /[\s\u0300-\u036f\u0640\u064b-\u0655\u0670\u200b-\u200f]/g;

/**
 * For comparing names with what somebody types: blanks, case, accents, Arabic digits and the spellings of Arabic
 * letters do not count.
 */
export const searchable = (text?: string | null) =>
  latinDigits(text ?? '')
    // Parts the letters from their marks, the hamza of an alef included.
    .normalize('NFD')
    .replace(MARKS_AND_BLANKS, '')
    .replace(/ى/g, 'ي')
    .replace(/ة/g, 'ه')
    .toLowerCase();
