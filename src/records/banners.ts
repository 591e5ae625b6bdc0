import type { SpecialityId } from './scalars';

/** A banner or an offer. Editors fill these in by hand: any member may be missing. */
export interface Banner {
  bannerId?: number;
  title?: string | null;
  media?: Array<{ url?: string | null } | null> | null;
  /** The name of the route that a tap opens. */
  openMobileApplicationScreen?: string | null;
  externalLink?: string | null;
  /** This and `searchByDoctorName` say which doctors are listed after a tap. */
  specialityId?: SpecialityId | null;
  searchByDoctorName?: string | null;
  /** Parts joined by "_", of which the second is a country code. Null means every country. */
  country_list?: string | null;
  /** The speciality of the doctors for whom the banner is meant. `specialityId` is something else. */
  SpecialityId?: SpecialityId | null;
}

export interface BannerList {
  content?: Banner[];
}

/** Says for whom the app asks for banners. */
export interface TargetGroup {
  gender: 'male' | 'female';
  age?: number;
  specialityId?: SpecialityId;
  userType: 'patients' | 'doctors';
}
