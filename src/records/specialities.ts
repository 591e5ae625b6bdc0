import type { DoctorId, SpecialityId } from './scalars';

/** Names are in the language of the request, here and below. */
export interface Speciality {
  id: SpecialityId;
  name: string;
  /** Null: a main speciality. */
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
  /** The holding, not the speciality: delete by this one. */
  id: number;
  doctorId: DoctorId;
  isPrimary: 0 | 1;
  specialityId: SpecialityId;
  specialityName: string;
  /** The calendar year in which it was obtained. */
  years?: number | null;
  /** Set by the server: null on a primary, else the main speciality it belongs to. */
  primarySpecialityId: SpecialityId | null;
}
/** Body of add and update: an array of exactly one. `id` on update only. */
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
