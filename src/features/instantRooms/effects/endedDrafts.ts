import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { keepDraft } from '@/foundation/forms/DraftsReducer';
import type { Handlers } from '@/foundation/request';
import type { RootState } from '@/store/rootReducer';
import { doctorRoomClosed, isEntered } from '../state/doctorRoom';
import { leaveRoom } from '../state/leaveRoom';
import { moveStay } from '../state/patientStay';
import { complaintDraftKey, reasonDraftKey } from '../state/roomDrafts';
import { waitingList } from '../state/waitingLine';

function* dropAllBut(current: string[], kind: RegExp): SagaIterator {
  const { DraftsReducer: drafts }: RootState = yield select();
  for (const key of Object.keys(drafts))
    if (kind.test(key) && drafts[key] && !current.includes(key)) yield put(keepDraft({ key }));
}

/** Drops the reasons for declining patients who have left: they may come back one day with another complaint. */
function* dropReasons(): SagaIterator {
  const { DoctorRoomReducer: room, GetListOfAllPatientsInRoomReducer: line }: RootState = yield select();
  const waiting = (line.patientList ?? []).map(({ user_id }) => user_id);
  const here = isEntered(room) ? (['all', room.patient?.user_id ?? 'all', ...waiting] as const) : [];
  yield* dropAllBut(here.map(reasonDraftKey), /^reason for declining /);
}

/** Drops the corrected complaints of stays that are over, since no page shows them any more. */
function* dropComplaints(): SagaIterator {
  const { PatientStayReducer: stay }: RootState = yield select();
  if (stay.stage !== 'entering') yield* dropAllBut([complaintDraftKey(stay.record)], /^complaint in /);
}

export const endedDrafts: Handlers = [
  { types: [doctorRoomClosed.type, waitingList.types.success], work: dropReasons },
  { types: [moveStay.type, leaveRoom.types.request, leaveRoom.types.success], work: dropComplaints },
];
