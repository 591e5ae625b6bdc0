import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import type {
  InstantMemberInfo,
  InstantRoomChannel,
  InstantRoomEvents,
  PatientId,
  PatientRoomStay,
} from '@/records';
import { checkStay, hearOfStay, moveStay, stageOf, stayIn, type PatientStay } from '../state/patientStay';
import { pusherDoctor } from '../state/pusherDoctor';
import { stayRecord } from '../state/stayRecord';

export type RoomEvent = {
  [Name in keyof InstantRoomEvents]: { name: Name; message: InstantRoomEvents[Name] };
}[keyof InstantRoomEvents];

interface Hearer {
  channel: InstantRoomChannel;
  patientId: PatientId;
}

/** A patient and a doctor can have the same id, so the type counts too. */
export const isDoctorOf = (channel: InstantRoomChannel, member?: InstantMemberInfo) =>
  member?.user_type === 'doctor' && `presence-${member.userId}` === channel;

/** Everybody in the room receives all events. After one about another patient we at most read our own record again. */
export function* takeRoomEvent(
  event: RoomEvent,
  { channel, patientId }: Hearer,
  sender?: InstantMemberInfo,
): SagaIterator {
  const isOwn = (id: PatientId) => id === patientId;
  function* hear(said: Partial<PatientRoomStay>): SagaIterator {
    const record = stayRecord(channel, said);
    if (record.status) yield put(moveStay({ to: stageOf(record.status), record }));
  }
  switch (event.name) {
    case 'yourNumber':
      if (isOwn(event.message.id)) yield put(hearOfStay({ myNumber: event.message.myNumber }));
      return;
    case 'newUserAdded':
      return yield put(hearOfStay({ totalPatients: event.message }));
    case 'reviewStatus': {
      const { id, status, appointmentId } = event.message;
      if (isOwn(id)) yield call(hear, { status, appointmentId });
      return yield put(checkStay());
    }
    case 'appointmentCancelled': {
      const { patientId: id, status, declineReason } = event.message;
      // This event means a decline, also where its status is that of a cancelled visit.
      const record = stayRecord(channel, { status, decline_reason: declineReason });
      if (isOwn(id)) yield put(moveStay({ to: 'declined', record }));
      return yield put(checkStay());
    }
    case 'joinEncounter': {
      const { id, appointmentId } = event.message;
      if (isOwn(id)) {
        yield call(hear, { status: Status.INSTANT_STARTED, appointmentId });
        yield put(hearOfStay({ question: 'joinEncounter' }));
      }
      return yield put(checkStay());
    }
    case 'doctorLeftRoom': {
      // A consultation that has begun goes on without the room. In any other stage the patient may still have
      // a place to give up, so the stage changes only when the record says so.
      const { stage }: PatientStay = yield select(stayIn);
      if (stage !== 'calledIn') yield put(hearOfStay({ isDoctorAway: true, question: 'ended' }));
      yield put(pusherDoctor.request());
      return yield put(checkStay());
    }
    case 'client-removed_patient':
      // The patient has left on another phone.
      if (sender?.user_type !== 'patient' || !isOwn(sender.userId)) return;
      yield put(hearOfStay({ hasAskedToLeave: true }));
      return yield put(checkStay());
    case 'removed_doctor':
      if (event.message === channel) yield put(hearOfStay({ isDoctorAway: true }));
      return;
    case 'client-added_member':
      if (event.message !== channel || !isDoctorOf(channel, sender)) return;
      yield put(hearOfStay({ isDoctorAway: false }));
      return yield put(pusherDoctor.request());
  }
}
