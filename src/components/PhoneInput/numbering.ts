// The numbering plans are heavy: only the lazily loaded field may import this file.
import { getCountryCallingCode, isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { PhoneEntry } from './PhoneEntry';

/** Territories that share the numbering plan of a larger country: their numbers look like numbers of that country. */
const SHARING_A_PLAN = ['AX', 'BL', 'CC', 'CX', 'EH', 'IM', 'MF', 'SJ', 'VA'];

/** Undefined for the few territories that the library does not know, such as Antarctica. */
export const callingCodeOf = (country: string) =>
  isSupportedCountry(country) ? `+${getCountryCallingCode(country)}` : undefined;

export function readPhone(country: string, text: string): PhoneEntry {
  // Numbers copied from an Arabic address book come wrapped in invisible direction marks.
  const bare = text.replace(/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '').trim();
  const defaultCountry = isSupportedCountry(country) ? country : undefined;
  const number = parsePhoneNumberFromString(bare, { defaultCountry, extract: false });
  if (!number?.isValid()) return { country, text, international: '' };

  const codeFits = `+${number.countryCallingCode}` === callingCodeOf(country);
  if (number.country === country || (codeFits && SHARING_A_PLAN.includes(country)))
    return { country, text, international: number.number };
  // A whole foreign number, pasted or suggested by the system, changes the chosen country to its own. But some
  // countries share a calling code (+1, +44, +7). A number typed without that code is then only a wrong number
  // of the chosen country.
  const isWhole = bare.startsWith('+') || !codeFits;
  return number.country && isWhole
    ? { country: number.country, text: number.nationalNumber, international: number.number }
    : { country, text, international: '' };
}

/** The digits to dial after the leading zero; "" as long as `readPhone` finds no number in the text. */
export function nationalNumberOf(country: string, text: string) {
  const { country: own, international } = readPhone(country, text);
  return international.slice(callingCodeOf(own)?.length).replace(/^0+/, '');
}
