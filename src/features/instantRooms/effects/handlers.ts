import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { t } from '@/foundation/i18n';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { InstantLeaveRoomRequest, InstantProblemDetailsRequest } from '@/records';
import { askForStay } from '../state/askForStay';
import { changedByStay } from '../state/changedByStay';
import { leaveRoom } from '../state/leaveRoom';
import { patientData } from '../state/patientData';
import { moveStay, stayIn, type PatientStay } from '../state/patientStay';
import { problemDescriptionChange } from '../state/problemDescription';
import { pusherDoctor } from '../state/pusherDoctor';
import { pusherSpecialty } from '../state/pusherSpecialty';
import { standingStay } from '../state/stayRecord';
import { watchDoctorAbsence } from './doctorAbsence';
import { doctorRequests } from './doctorRequests';
import { doctorRoom } from './doctorRoom';
import { endedDrafts } from './endedDrafts';
import { enterRoom } from './enterRoom';
import { keptStay } from './keptStay';
import { sendPendingLeaves } from './sendPendingLeaves';

function* keepDescription(_: unknown, { data }: { data: InstantProblemDetailsRequest }): SagaIterator {
  const { stage: to }: PatientStay = yield select(stayIn);
  yield put(moveStay({ to, record: { problemDetails: data.problem_details } }));
}

/** The server lets a patient leave even if the doctor has just begun the call, which can still be joined. */
function* keepBegunCall(_: unknown, { data }: { data: InstantLeaveRoomRequest }): SagaIterator {
  if (data.user_type !== 'patient') return;
  const record = standingStay(yield call(askForStay, data.channel_name));
  const { stage }: PatientStay = yield select(stayIn);
  if (!record || (stage !== 'none' && stage !== 'held')) return;
  yield put(moveStay({ to: 'held', record }));
  if (record.status >= Status.INSTANT_STARTED)
    showToast('warning', t('AppointmentsScreen:callBegunMeanwhile'));
  else showToast('error', t('DoctorInstantScreen:errorLeaveRoom'));
}

export const instantRoomsHandlers: Handlers = [
  ...doctorRequests,
  ...doctorRoom,
  handleLatest(pusherSpecialty),
  handleLatest(pusherDoctor),
  handle(patientData),
  handle(problemDescriptionChange, { then: keepDescription }),
  handle(leaveRoom, { changes: changedByStay, then: keepBegunCall }),
  ...keptStay,
  ...endedDrafts,
  ...enterRoom,
  ...sendPendingLeaves,
  watchDoctorAbsence,
];
