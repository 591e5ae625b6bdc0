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

/** As typed: it travels as the bare body of the request. */
export type CancellationReason = string;

const names = { reset: 'RESET_APPOINTMENT_BY_PATIENT' };

interface ProblemEdit extends AboutAppointment {
  data: ProblemDetailsRequest;
  /** The stored text over which it was written. */
  over?: string;
}

export const editAppointment = operation({
  type: 'EDIT_APPOINTMENT_BY_PATIENT',
  names,
  async run({ appointmentId, data, over }: ProblemEdit) {
    const read = async () => (await readBack({ appointmentId })).problemDetails ?? '';
    const now = over === undefined ? undefined : await read();
    if (now !== undefined && isConflict(data.problemDetails, over, now)) throw changedMeanwhile(now);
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

/** From the wallet's history, whose newest entries come last. */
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

/** The appointment tells whether its fee is paid, or else the wallet does. */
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
    // Another phone may have paid or cancelled since this page was read, and the doctor declined.
    const now = await readBack({ appointmentId }).catch(() => undefined);
    const paid = now && (await paidIn(now).catch(() => undefined));
    if (paid) return { ...paid, byEarlierTry: true };
    const reason = now && calledOffText(now);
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
