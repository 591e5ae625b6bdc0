import { allowedPage, type Navigation } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import { openLink } from '@/platform/links';
import type { Banner } from '@/records';

/** A banner comes from outside: it opens what a push may open, or a listing of doctors. */
export function openBanner(banner: Banner, navigation: Pick<Navigation, 'navigate'>) {
  const { bannerId, title, openMobileApplicationScreen: name, externalLink } = banner;
  const { searchByDoctorName, specialityId } = banner;
  logEvent('bannerClicked', { bannerId, title: title ?? undefined });

  const page = allowedPage(name);
  const doctors = searchByDoctorName ? { searchByDoctorName } : specialityId ? { specialityId } : undefined;
  if (page) navigation.navigate(page);
  else if (name === 'DoctorsListing' && doctors) navigation.navigate(name, doctors);
  else if (externalLink) void openLink(externalLink);
}
