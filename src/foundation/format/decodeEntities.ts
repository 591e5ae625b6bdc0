import { characterEntities } from 'character-entities';
import { characterReferenceInvalid } from 'character-reference-invalid';

const NAMED = new Map(Object.entries(characterEntities));

/** Whether the number stands for a character, and not for half of one. */
const isSign = (code: number) => code <= 0x10ffff && (code < 0xd800 || code > 0xdfff);
/** Old programs number characters as Windows did: &#150; is a dash. Without it, "5–10 mg" reads "510 mg". */
const signOf = (code: number) =>
  characterReferenceInvalid[code] ?? (isSign(code) ? String.fromCodePoint(code) : undefined);

/** Turns entities into characters: Android's editor writes every Arabic letter as one. All else stays as it is. */
export const decodeEntities = (text: string) =>
  text.replace(
    /&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi,
    (whole, decimal?: string, hex?: string, name?: string) =>
      (name ? NAMED.get(name) : signOf(hex ? parseInt(hex, 16) : Number(decimal))) ?? whole,
  );
