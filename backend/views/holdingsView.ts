import type { DoctorSpeciality } from '@/records';
import type { Call } from '../http/resource';
import type { Doctor } from '../model/State';

export const holdingsView = (c: Call, doctor: Doctor): DoctorSpeciality[] =>
  doctor.holdings.map(({ id, speciality, since }) => ({
    id,
    doctorId: doctor.id,
    isPrimary: speciality.parentId === null ? 1 : 0,
    specialityId: speciality.id,
    specialityName: speciality.name[c.var.language],
    years: since,
    primarySpecialityId: speciality.parentId,
  }));
