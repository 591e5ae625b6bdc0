import { doctorList } from '@/features/discovery/state/doctorList';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality } from './clinicDoctors';

/** Every list whose cards name a doctor's next free slot: the `changes` of a write that takes one or gives it back. */
export const listsWithSlots = [doctorList, doctorsOfClinic, doctorsOfSpeciality, doctorsOfAllClinics];
