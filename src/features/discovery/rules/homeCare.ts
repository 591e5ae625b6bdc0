import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { openLink } from '@/platform/links';
import type { CountryCode } from '@/records';

const FORMS: Partial<Record<CountryCode, string>> = {
  LY: ServiceConfig.HOME_CARE_FORM_LY,
  JO: ServiceConfig.HOME_CARE_FORM_JO,
};

export const offersHomeCare = (country: CountryCode) => country in FORMS;

/** A home visit is asked for in a web form of the country's own team. */
export async function openHomeCareForm(country: CountryCode) {
  const form = FORMS[country];
  if (form && !(await openLink(form))) console.warn("Couldn't load page");
}
