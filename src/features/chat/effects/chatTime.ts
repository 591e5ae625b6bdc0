import type { SagaIterator } from 'redux-saga';
import { put, takeEvery } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { doctorLists } from '@/features/appointments/state/doctorAppointments';
import { patientLists } from '@/features/appointments/state/patientLists';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { doctorPaymentHistory, patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, handleLatest } from '@/foundation/request';
import { chatExtension, chatTime, extensionApproval, extensionRefusal } from '../state/chatTime';

const appointment = [chatTime, appointmentDetails, ...patientLists, ...doctorLists];

export const watchFetchChatStatus = () => handleLatest(chatTime);
export const watchExtendChat = () =>
  handle(chatExtension, { changes: [...appointment, patientProfile, patientPaymentHistory] });
export const watchApproveChatExtension = () =>
  handle(extensionApproval, { changes: [...appointment, doctorProfile, doctorPaymentHistory] });
export const watchDeclineChatExtension = () => handle(extensionRefusal, { changes: appointment });

/** A refusal often means that the other side, or another device, was quicker. */
export function* watchExtensionFailures(): SagaIterator {
  const failures = [chatExtension, extensionApproval, extensionRefusal].map(({ types }) => types.failure);
  yield takeEvery(failures, function* () {
    yield put(appointmentDetails.outdated());
    yield put(chatTime.outdated());
  });
}
