import { patientLists } from '@/features/appointments/state/patientLists';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, handleLatest } from '@/foundation/request';
import {
  instantBooking,
  instantCancellation,
  instantEnd,
  instantPatientData,
} from '../state/instantAppointment';
import { leaveRoom } from '../state/leaveRoom';
import { patientData } from '../state/patientData';
import { problemDescriptionChange } from '../state/problemDescription';

/** A stay is an appointment, and leaving gives its fee back: the profile carries the balances. */
const changedByStay = [...patientLists, patientProfile, patientPaymentHistory];

export const watchGetPatientData = () => handleLatest(patientData);
export const watchChangeProblemDescriptionInstantAppointment = () => handle(problemDescriptionChange);
export const watchPusherLeaveRoom = () => handle(leaveRoom, { changes: changedByStay });
export const watchBookPusherAppointment = () => handle(instantBooking);
export const watchCancelPatientInstantAppointment = () => handle(instantCancellation);
export const watchEndPatientAppointment = () => handle(instantEnd);
export const watchGetPatientDataInstantAppointment = () => handleLatest(instantPatientData);
