import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import {
  APPOINTMENT_PAYMENT,
  PATIENT_NOT_PAID,
  PATIENT_PENDING,
  PATIENT_REFUNDED,
  PAYMENT_STATUS,
  REFUND,
} from '@/features/wallet/state/paymentCodes';
import { readPatientHistory } from '@/features/wallet/state/paymentHistory';
import { answered, ApiClient, Endpoints, objection, pathOf, settled, withQuery } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import {
  changedMeanwhile,
  holdsAllOf,
  isConflict,
  onceOnly,
  operation,
  type Made,
} from '@/foundation/request';
import type { AppointmentDTO, AppointmentPayingMethod, ProblemDetailsRequest } from '@/records';
import { idOf, readBack, type AboutAppointment } from './appointmentRequests';
import { CANCELLED } from './AppointmentStatus';
import { calledOffText } from './calledOffText';
import { moveTo } from './moveTo';

/** The text as it was typed. It is the whole body of the request. */
export type CancellationReason = string;

const names = { reset: 'RESET_APPOINTMENT_BY_PATIENT' };

interface EditRequest extends AboutAppointment {
  data: ProblemDetailsRequest;
  /** The stored text that the patient has edited. If it has changed since, nothing is sent. */
  over?: string;
}

export const editAppointment = operation({
  type: 'EDIT_APPOINTMENT_BY_PATIENT',
  names,
  async run({ appointmentId, data, over }: EditRequest) {
    const read = async () => (await readBack({ appointmentId })).problemDetails ?? '';
    const stored = over === undefined ? undefined : await read();
    if (stored !== undefined && isConflict(data.problemDetails, over, stored)) throw changedMeanwhile(stored);
    return settled(
      ApiClient.putRequestDataText(
        Endpoints.APPOINTMENT_UPDATE_BY_PATIENT_URL + pathOf(appointmentId),
        JSON.stringify(data),
      ),
      async () => (holdsAllOf(await read(), data.problemDetails) ? data.problemDetails : undefined),
    );
  },
});

type Cancellation = AboutAppointment & { reason: CancellationReason };

export const cancelOnce = moveTo([CANCELLED], ({ appointmentId, reason }: Cancellation) =>
  ApiClient.putRequestDataText(Endpoints.APPOINTMENT_CANCEL_BY_PATIENT_URL + pathOf(appointmentId), reason),
);

export const cancelAppointmentByPatient = operation({
  type: 'CANCEL_APPOINTMENT_BY_PATIENT',
  names,
  *run(request: Cancellation): SagaIterator<true> {
    yield call(cancelOnce.run, request);
    return true;
  },
});

type FeePayment = AboutAppointment & { appointmentPayingMethod: AppointmentPayingMethod };

const NOTHING_TAKEN = [PATIENT_PENDING, PATIENT_NOT_PAID, PATIENT_REFUNDED];

/** Whether the newest entry about this fee in the wallet's history is a payment. The newest come last. */
async function isPaidByHistory({ appointmentId }: AboutAppointment) {
  const { data } = await readPatientHistory();
  const moves = data.filter(
    (entry) =>
      `${entry.appointmentId}` === `${appointmentId}` &&
      entry.status !== PAYMENT_STATUS.FAILED &&
      (entry.transactionType === APPOINTMENT_PAYMENT || entry.transactionType === REFUND),
  );
  return moves.at(-1)?.transactionType === APPOINTMENT_PAYMENT;
}

/** Gives the appointment if its fee is paid. Without a payment status, the wallet's history decides. */
async function paidIn(appointment: AppointmentDTO) {
  const { paymentStatus, commissionCollected } = appointment;
  const isPaid =
    !!commissionCollected ||
    (paymentStatus == null ? await isPaidByHistory(appointment) : !NOTHING_TAKEN.includes(paymentStatus));
  return isPaid ? { reply: appointment } : undefined;
}

export const payOnce = onceOnly({
  name: 'appointmentFee',
  lasting: true,
  readsState: true,
  about: idOf,
  async send({ appointmentId, appointmentPayingMethod }: FeePayment): Promise<Made<{ reply: unknown }>> {
    // Another phone may have paid or cancelled, or the doctor declined, since the page was read. Then nothing is
    // sent.
    const latest = await readBack({ appointmentId }).catch(() => undefined);
    const paid = latest && (await paidIn(latest).catch(() => undefined));
    if (paid) return { ...paid, byEarlierTry: true };
    const reason = latest && calledOffText(latest);
    if (reason) throw objection(t(reason));
    const url = withQuery(Endpoints.PAY_APPOINTMENT_FEE_URL + pathOf(appointmentId), {
      appointmentPayingMethod,
    });
    return { reply: await answered(ApiClient.putRequestData(url)) };
  },
  readBack: ([first]) => readBack(first!.request).then(paidIn),
});

export const payAppointmentFee = operation({
  type: 'PAY_APPOINTMENT_FEE_BY_PATIENT',
  names,
  run: payOnce.run,
});
