import { cancelAppointmentByPatient } from '@/features/appointments/state/patientActions';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { doctorsOfClinic, doctorsOfSpeciality } from '../state/clinicDoctors';

test.each([
  [200, 0],
  [409, 2],
])('a cancellation answered with %p leaves %p of the lists of clinic doctors', async (status, held) => {
  await sessionToken.set('token');
  fakeServer((_, { method }) => json({ number: 0, content: [{ id: 1 }] }, method === 'PUT' ? status : 200));
  const store = createStore();
  store.dispatch(doctorsOfClinic.request({ query: 'clinicId=1', clinicId: 1 }));
  store.dispatch(doctorsOfSpeciality.request({ query: 'specialityId=3', specialityId: 3 }));
  await settle();
  store.dispatch(cancelAppointmentByPatient.request({ appointmentId: 7, reason: 'Better' }));
  await settle();

  const { allDoctorsClinic, allSpecialityDoctors } = store.getState().GetAllDoctorsForClinicReducer;
  const lists = [allDoctorsClinic, allSpecialityDoctors];
  expect(lists.filter(Boolean)).toHaveLength(held);
});
