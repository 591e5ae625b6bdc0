import { characterEntities } from 'character-entities';

const NAMED = new Map(Object.entries(characterEntities));

const signOf = (code: number) => (code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : undefined);

/** Android's editor writes every Arabic letter as a number. What is no entity stays as it is. */
export const decodeEntities = (text: string) =>
  text.replace(
    /&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi,
    (whole, decimal?: string, hex?: string, name?: string) =>
      (name ? NAMED.get(name) : signOf(hex ? parseInt(hex, 16) : Number(decimal))) ?? whole,
  );
