/*
 * Checks that cancelling an appointment makes the held lists of clinic doctors due, whether the
 * server accepts or refuses.
 */
import { cancelAppointmentByPatient } from '@/features/appointments/state/patientActions';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { doctorsOfClinic, doctorsOfSpeciality } from '../state/clinicDoctors';

test.each([200, 409])(
  'after a cancellation that is answered with %p, the lists of clinic doctors are read again',
  async (status) => {
    await sessionToken.set('token');
    // Only the PUT gets the status under test. The reads get 200, so both lists are filled before
    // the cancellation.
    fakeServer((_, { method }) => json({ number: 0, content: [{ id: 1 }] }, method === 'PUT' ? status : 200));
    const store = createStore();
    const clinic = { query: 'clinicId=1', clinicId: 1 };
    const speciality = { query: 'specialityId=3', specialityId: 3 };
    store.dispatch(doctorsOfClinic.request(clinic));
    store.dispatch(doctorsOfSpeciality.request(speciality));
    // The lists have to be held first, or there would be nothing to mark as due.
    await settle();
    store.dispatch(cancelAppointmentByPatient.request({ appointmentId: 7, reason: 'Better' }));
    await settle();

    const slice = store.getState().GetAllDoctorsForClinicReducer;
    // Each list is looked up with the same request that filled it.
    const lists = [doctorsOfClinic.held(slice, clinic), doctorsOfSpeciality.held(slice, speciality)];
    expect(lists).toMatchObject([{ isDue: true }, { isDue: true }]);
  },
);
