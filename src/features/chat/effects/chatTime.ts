import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { doctorLists } from '@/features/appointments/state/doctorAppointments';
import { patientLists } from '@/features/appointments/state/patientLists';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { doctorPaymentHistory, patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { chatExtension, chatTime, extensionApproval, extensionRefusal } from '../state/chatTime';

const appointment = [chatTime, appointmentDetails, ...patientLists, ...doctorLists];

/** A refusal often means that the other side, or another device, was quicker. */
function* readAfterRefusal(): SagaIterator {
  yield put(appointmentDetails.outdated());
  yield put(chatTime.outdated());
}

export const chatTimeHandlers: Handlers = [
  handleLatest(chatTime),
  handle(chatExtension, { changes: [...appointment, patientProfile, patientPaymentHistory] }),
  handle(extensionApproval, { changes: [...appointment, doctorProfile, doctorPaymentHistory] }),
  handle(extensionRefusal, { changes: appointment }),
  {
    types: [chatExtension, extensionApproval, extensionRefusal].map(({ types }) => types.failure),
    work: readAfterRefusal,
  },
];
