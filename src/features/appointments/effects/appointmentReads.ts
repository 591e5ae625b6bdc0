/*
 * Lists the handlers for requests that read appointments: the details, the doctor's view of a
 * patient, and the lists of both roles. The entries use `handleLatest`, except for the refresh of
 * the doctor's view, which uses `handle`. `handlers.ts` puts this list ahead of the actions.
 */
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { allUpcomingAppointments } from '../state/allUpcomingAppointments';
import { appointmentDetails } from '../state/appointmentDetails';
import * as doctorLists from '../state/doctorAppointments';
import { doctorViewRefresh, patientDataForDoctor } from '../state/doctorView';
import * as patientLists from '../state/patientAppointments';

/**
 * The lists are imported under `doctorLists` and `patientLists`, which keeps the two roles apart
 * here.
 */
export const appointmentReads: Handlers = [
  handleLatest(appointmentDetails),
  handleLatest(patientDataForDoctor),
  handle(doctorViewRefresh),
  handleLatest(doctorLists.doctorTodaysAppointments),
  handleLatest(doctorLists.doctorUpcomingAppointments),
  handleLatest(doctorLists.doctorHistoryAppointments),
  handleLatest(doctorLists.doctorCustomRangeAppointments),
  handleLatest(patientLists.patientTodaysAppointments),
  handleLatest(patientLists.patientUpcomingAppointments),
  handleLatest(patientLists.patientHistoryAppointments),
  handleLatest(patientLists.patientCustomRangeAppointments),
  handleLatest(allUpcomingAppointments),
];
