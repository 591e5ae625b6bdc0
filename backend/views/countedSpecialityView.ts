import type { SpecialityWithDoctorCount } from '@/records';
import type { Call } from '../http/resource';
import { practises } from '../model/doctors';
import type { Doctor, Speciality } from '../model/State';
import { addressOf } from './addresses';

/** A speciality, with the number of these doctors who practise it. */
export const countedSpecialityView = (
  c: Call,
  { id, name, iconPath, description }: Speciality,
  doctors: Doctor[],
): SpecialityWithDoctorCount => ({
  specialityId: id,
  specialityName: name[c.var.language],
  specialityIcon: addressOf(c, iconPath),
  numOfDoctors: doctors.filter((doctor) => practises(doctor, id)).length,
  specialityDesc: description?.[c.var.language] ?? '',
});
