import { handleLatest } from '@/foundation/request';
import { ownRecords } from '../state/ownRecords';
import { recordsOfAppointment } from '../state/recordsOfAppointment';

export const watchFetchPatientHealthRecords = () => handleLatest(ownRecords);
export const watchPatientGenericHealthRecordsByAppointmentIdSaga = () => handleLatest(recordsOfAppointment);
