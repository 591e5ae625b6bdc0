import { COLORS } from './COLORS';

/** The palette's colour of that name, in any case; a text that names none is a colour itself. */
export const colorOf = (name: string): string =>
  (COLORS as Record<string, string>)[name.toUpperCase()] ?? name;
