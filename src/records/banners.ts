import type { SpecialityId } from './scalars';

/** A banner or an offer. Editors fill these in by hand: any member may be missing. */
export interface Banner {
  bannerId?: number;
  title?: string | null;
  media?: Array<{ url?: string | null } | null> | null;
  /** The name of the route that a tap opens. */
  openMobileApplicationScreen?: string | null;
  externalLink?: string | null;
  /** These two say which doctors the listing shows. */
  specialityId?: SpecialityId | null;
  searchByDoctorName?: string | null;
  /** Parts joined by "_", the second a country code; null: every country. */
  country_list?: string | null;
  /** The doctors for whom the banner is meant; not `specialityId`. */
  SpecialityId?: SpecialityId | null;
}

export interface BannerList {
  content?: Banner[];
}

/** For whom banners are asked. */
export interface TargetGroup {
  gender: 'male' | 'female';
  age?: number;
  specialityId?: SpecialityId;
  userType: 'patients' | 'doctors';
}
