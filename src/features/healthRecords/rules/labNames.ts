import type { PatientLab } from '@/records';

export const labName = ({ nameOther, labType }: PatientLab) => nameOther?.trim() || labType?.name || '';

/** The names of a lab's specimens. A lab that the patient has named has a `specimenTypeOther` instead. */
export const specimenNames = ({ patientLabTypeSpecimenDTO: taken }: PatientLab) =>
  (taken ?? []).flatMap((entry) => entry?.labTypeSpecimen?.labSpecimen?.name || []);
