import { handleLatest } from '@/foundation/request';
import * as lookups from '../state/lookups';
import { ownRecords } from '../state/ownRecords';
import { recordsOfAppointment } from '../state/recordsOfAppointment';

export const watchFetchPatientHealthRecords = () => handleLatest(ownRecords);
export const watchPatientGenericHealthRecordsByAppointmentIdSaga = () => handleLatest(recordsOfAppointment);

export const watchGetLabTypes = () => handleLatest(lookups.labTypes);
export const watchGetLabSpecimenTypes = () => handleLatest(lookups.labSpecimenTypes);
export const watchGetProcedureNamesSaga = () => handleLatest(lookups.procedureNames);
export const watchGetProcedureLocationsSaga = () => handleLatest(lookups.procedureLocations);
export const watchGetProcedureTypesSaga = () => handleLatest(lookups.procedureTypes);
export const watchGetMedicationRoutesSaga = () => handleLatest(lookups.medicationRoutes);
export const watchGetMedicationFrequenciesSaga = () => handleLatest(lookups.medicationFrequencies);
