import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { readBack } from '@/features/appointments/state/appointmentRequests';
import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { onceOnly, operation } from '@/foundation/request';
import type { AppointmentDTO, AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { isSamePrescription } from './isSamePrescription';

interface Save {
  data: AppointmentPrescriptionRequest;
}
/** `olderIds` are the prescriptions that were there before, however alike they are. */
type NewPrescription = Save & { olderIds: number[] };
/** `found` is there when the answer was lost, and the prescription was read back. */
type Stored = { found?: AppointmentPrescription };

const BASE = Endpoints.APPOINTMENT_PRESCRIPTION_URL;

const addOnce = onceOnly({
  name: 'prescription',
  about: ({ data }) => data.appointmentDTO.appointmentId,
  async send({ data }: NewPrescription): Promise<Stored> {
    await ApiClient.postRequestData(`${BASE}/add`, JSON.stringify(data));
    return {};
  },
  async readBack(tries) {
    const { appointmentPrescriptionDTO } = await readBack(tries[0]!.request.data.appointmentDTO);
    const found = appointmentPrescriptionDTO?.find((stored) =>
      tries.some(
        ({ request }) => !request.olderIds.includes(stored.id) && isSamePrescription(stored, request.data),
      ),
    );
    return found && { found };
  },
});

/** With `isAnother` an earlier try, of another prescription, has turned up, and this one was not added. */
function* add({ data }: Save): SagaIterator<{ isAnother: boolean }> {
  const held: AppointmentDTO | null = yield select(
    (state: RootState) =>
      appointmentDetails.held(state.FetchAppointmentDetailsForPatientReducer, data.appointmentDTO).data,
  );
  const olderIds = held?.appointmentPrescriptionDTO?.map(({ id }) => id) ?? [];
  const { found }: Stored = yield call(addOnce.run, { data, olderIds });
  return { isAnother: !!found && !isSamePrescription(found, data) };
}

export const addPrescription = operation({ type: 'ADD_APPOINTMENT_PRESCRIPTION', run: add });

export const updatePrescription = operation({
  type: 'UPDATE_APPOINTMENT_PRESCRIPTION',
  run: ({ data }: { data: AppointmentPrescriptionRequest & { prescriptionId: number } }) =>
    ApiClient.putRequestData(`${BASE}/update/${pathOf(data.prescriptionId)}`, JSON.stringify(data)),
});

export const deletePrescription = operation({
  type: 'DELETE_APPOINTMENT_PRESCRIPTION',
  run: ({ id }: AppointmentPrescription) => ApiClient.deleteRequest(`${BASE}/delete/${pathOf(id)}`),
});
