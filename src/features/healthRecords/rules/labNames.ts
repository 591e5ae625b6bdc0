import type { PatientLab } from '@/records';

export const labName = ({ nameOther, labType }: PatientLab) => nameOther?.trim() || labType?.name || '';

/** None for a lab that the patient has named. */
export const specimenNames = ({ patientLabTypeSpecimenDTO: taken }: PatientLab) =>
  (taken ?? []).flatMap((entry) => entry?.labTypeSpecimen?.labSpecimen?.name || []);
