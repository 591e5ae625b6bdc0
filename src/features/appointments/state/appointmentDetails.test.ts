/*
 * Runs actions through the reducer to check which appointment stays open after a refresh.
 */
import {
  appointmentDetails,
  appointmentRefresh,
  FetchAppointmentDetailsForPatientReducer as reducer,
} from './appointmentDetails';

test('a refresh replaces its own appointment, and never one that was opened since', () => {
  const open = [
    appointmentDetails.request({ appointmentId: 2 }),
    appointmentDetails.success({ appointmentId: 2, status: 0 }),
  ];
  // Appointment 2 is open with status 0 when the refresh brings status 1: about 2 it is taken
  // over, about 1 it is ignored.
  const shownAfterRefreshOf = (appointmentId: number) =>
    [...open, appointmentRefresh.success({ appointmentId, status: 1 })].reduce(
      reducer,
      reducer(undefined, { type: '' }),
    ).appointmentData;
  expect(shownAfterRefreshOf(2)).toEqual({ appointmentId: 2, status: 1 });
  expect(shownAfterRefreshOf(1)).toEqual({ appointmentId: 2, status: 0 });
});
