import { doctorList } from '@/features/discovery/state/doctorList';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality } from './clinicDoctors';

/** The lists that show a doctor's next free slot. A write that takes or frees a slot reads them again. */
export const listsWithSlots = [doctorList, doctorsOfClinic, doctorsOfSpeciality, doctorsOfAllClinics];
