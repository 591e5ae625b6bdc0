import { createStore } from '@/store/createStore';
import { appointmentDetails } from '../state/appointmentDetails';
import { appointmentRefresh } from './operations';

test('a refresh replaces its own appointment, and never one that was opened since', () => {
  const store = createStore();
  const shownAfterRefreshOf = (appointmentId: number) => {
    store.dispatch(appointmentDetails.success({ appointmentId: 2, status: 0 }));
    store.dispatch(appointmentRefresh.success({ appointmentId, status: 1 }));
    return store.getState().FetchAppointmentDetailsForPatientReducer.appointmentData;
  };
  expect(shownAfterRefreshOf(2)).toEqual({ appointmentId: 2, status: 1 });
  expect(shownAfterRefreshOf(1)).toEqual({ appointmentId: 2, status: 0 });
});
