import { allowedPage, type PageOpener } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import { openLink } from '@/platform/links';
import type { Banner } from '@/records';

/** Opens the page that a banner names, about its doctor or its speciality, or else its link. */
export function openBanner(banner: Banner, navigation: PageOpener, isPatient: boolean) {
  const { bannerId, title, openMobileApplicationScreen: name, externalLink } = banner;
  const { searchByDoctorName, specialityId } = banner;
  logEvent('bannerClicked', { bannerId, title: title ?? undefined });

  const ofSpeciality = specialityId ? { specialityId } : undefined;
  const isByName = name === 'DoctorsListing' && searchByDoctorName;
  const page = allowedPage(name, isPatient, isByName ? { searchByDoctorName } : ofSpeciality);
  if (page) navigation.navigate(...page);
  else if (externalLink) void openLink(externalLink, { orHttp: true });
}
