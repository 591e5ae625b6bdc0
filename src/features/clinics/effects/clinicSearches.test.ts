import { cancelAppointmentByPatient } from '@/features/appointments/state/patientActions';
import { sessionToken } from '@/foundation/storage/sessionToken';
import {
  getAllDoctorsForClinicAction,
  getAllDoctorsForClinicByIdAction,
  getAllDoctorsForClinicBySpecialityIdAction,
} from '@/store/actions';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';

test.each([
  [200, 0],
  [409, 3],
])('a cancellation answered with %p leaves %p of the lists of clinic doctors', async (status, held) => {
  await sessionToken.set('token');
  fakeServer((_, { method }) => json({ number: 0, content: [{ id: 1 }] }, method === 'PUT' ? status : 200));
  const store = createStore();
  store.dispatch(getAllDoctorsForClinicByIdAction({ query: 'clinicId=1', clinicId: 1 }));
  store.dispatch(getAllDoctorsForClinicBySpecialityIdAction({ query: 'specialityId=3', specialityId: 3 }));
  store.dispatch(getAllDoctorsForClinicAction());
  await settle();
  store.dispatch(cancelAppointmentByPatient.request({ appointmentId: 7, reason: 'Better' }));
  await settle();

  const { GetAllDoctorsForClinicReducer: pages, GetAllDoctorsReducer: roster } = store.getState();
  const lists = [pages.allDoctorsClinic, pages.allSpecialityDoctors, roster.allDoctorsClinic];
  expect(lists.filter(Boolean)).toHaveLength(held);
});
