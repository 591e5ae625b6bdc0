import { COLORS } from './COLORS';

/** The palette's colour of that name, in upper or lower case. Any other text is a colour itself. */
export const colorOf = (name: string): string =>
  (COLORS as Record<string, string>)[name.toUpperCase()] ?? name;
