import type { DoctorId, SpecialityId } from './scalars';

/** The names of specialities are in the language of the request. */
export interface Speciality {
  id: SpecialityId;
  name: string;
  /** Null for a main speciality. */
  parentId: SpecialityId | null;
  /** Address of an SVG picture, or "". */
  icon: string;
}
export interface SpecialityWithDoctorCount {
  specialityId: SpecialityId;
  specialityName: string;
  specialityIcon: string;
  numOfDoctors: number;
  specialityDesc: string;
}
export interface DoctorSpeciality {
  /** The id of this entry in the doctor's profile, not of the speciality. It is the one to delete by. */
  id: number;
  doctorId: DoctorId;
  isPrimary: 0 | 1;
  specialityId: SpecialityId;
  specialityName: string;
  /** The calendar year in which it was obtained. */
  years?: number | null;
  /** The server sets this: null for a primary speciality, else the main speciality to which it belongs. */
  primarySpecialityId: SpecialityId | null;
}
/** The body of an add or an update: an array of exactly one. Only an update has the `id`. */
export type DoctorSpecialityRequest = [
  Pick<DoctorSpeciality, 'doctorId' | 'isPrimary' | 'specialityId' | 'specialityName' | 'years'> & {
    id?: number;
  },
];
export interface DoctorCertification {
  id: number;
  doctorId: DoctorId;
  title: string;
  year?: number | null;
  /** Address of the picture, "" before its upload is confirmed. */
  uploadLocation?: string | null;
}
export type DoctorCertificationRequest = Pick<
  DoctorCertification,
  'doctorId' | 'title' | 'year' | 'uploadLocation'
> & {
  id?: number;
};
