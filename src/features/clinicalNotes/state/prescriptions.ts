import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { readBack, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { answered, answerWith, ApiClient, Endpoints, pathOf, settled } from '@/foundation/api';
import {
  changedMeanwhile,
  holdsAllOf,
  isConflict,
  laidOver,
  makeRecord,
  operation,
} from '@/foundation/request';
import type {
  AppointmentDTO,
  AppointmentId,
  AppointmentPrescription,
  AppointmentPrescriptionRequest,
} from '@/records';
import type { RootState } from '@/store/rootReducer';
import { requestOf, valuesOf } from './prescriptionValues';
import { isSamePrescription } from './isSamePrescription';

interface Save {
  data: AppointmentPrescriptionRequest;
  /** The draft key of the form that sends it. */
  draftKey?: string;
}

const BASE = Endpoints.APPOINTMENT_PRESCRIPTION_URL;

function* add({ data, draftKey }: Save): SagaIterator {
  const held: AppointmentDTO | null = yield select(
    (state: RootState) =>
      appointmentDetails.held(state.FetchAppointmentDetailsForPatientReducer, data.appointmentDTO).data,
  );
  const olderIds = held?.appointmentPrescriptionDTO?.map(({ id }) => id) ?? [];
  yield call(() =>
    makeRecord(
      { draftKey, data, olderIds },
      {
        send: (sent) => answered(ApiClient.postRequestData(`${BASE}/add`, JSON.stringify(sent))),
        readBack: async () => (await readBack(data.appointmentDTO)).appointmentPrescriptionDTO ?? [],
        isMadeOf: isSamePrescription,
      },
    ),
  );
}

export const addPrescription = operation({ type: 'ADD_APPOINTMENT_PRESCRIPTION', run: add });

const storedPrescription = async (appointmentId: AppointmentId, id: number) =>
  (await readBack({ appointmentId })).appointmentPrescriptionDTO?.find((stored) => stored.id === id);

interface Change {
  data: AppointmentPrescriptionRequest & { prescriptionId: number };
  /** The request as it would be if the doctor had edited nothing. */
  was?: AppointmentPrescriptionRequest;
  /** What this form has sent before. If the server holds one of these, nobody else has changed the prescription. */
  tried?: AppointmentPrescriptionRequest[];
}

export const updatePrescription = operation({
  type: 'UPDATE_APPOINTMENT_PRESCRIPTION',
  async run({ data, was, tried = [] }: Change) {
    const { appointmentDTO, prescriptionId } = data;
    const { appointmentId } = appointmentDTO;
    const read = () => storedPrescription(appointmentId, prescriptionId);

    async function laidOverNewest(begunWith: AppointmentPrescriptionRequest) {
      const now = await read();
      const stored = now && requestOf(valuesOf(now), appointmentId);
      const opened = tried.find((earlier) => holdsAllOf(stored, earlier)) ?? begunWith;
      // Never merge two versions field by field: a dose that was chosen for one medicine must not reach another.
      if (stored && isConflict({ ...data, prescriptionId: null }, opened, stored))
        throw changedMeanwhile(now);
      return { ...laidOver(data, { opened, stored }), prescriptionId };
    }
    const newest = was ? await laidOverNewest(was) : data;
    return settled(
      ApiClient.putRequestData(`${BASE}/update/${pathOf(data.prescriptionId)}`, JSON.stringify(newest)).then(
        (answer) => answerWith<AppointmentPrescription>('id', answer),
      ),
      async () => {
        const stored = await read();
        return stored && isSamePrescription(stored, newest) ? stored : undefined;
      },
    );
  },
});

export const deletePrescription = operation({
  type: 'DELETE_APPOINTMENT_PRESCRIPTION',
  run: ({ id, appointmentId }: Pick<AppointmentPrescription, 'id'> & Partial<AboutAppointment>) =>
    settled<unknown>(
      ApiClient.deleteRequest(`${BASE}/delete/${pathOf(id)}`),
      async () => (appointmentId && !(await storedPrescription(appointmentId, id))) || undefined,
    ),
});
