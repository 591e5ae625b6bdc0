/*
 * Gathers the visits that the doctor and the patient of one appointment have with each other. It
 * reads that appointment first, then searches three appointment lists by the other person's first
 * name, and keeps the visits in which both ids match.
 */
import type { SagaIterator } from 'redux-saga';
import { all, call, select } from 'redux-saga/effects';
import {
  idOf,
  pagesOf,
  readAppointment,
  type AboutAppointment,
} from '@/features/appointments/state/appointmentRequests';
import { usablePage } from '@/foundation/api';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, PageRecord } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { pairOf } from './appointmentChat';

const readLists = (['isTodayAndChatOnly', 'isUpcoming', 'isPrevious'] as const).map(pagesOf);

/**
 * Ids are compared as text, so 7 and '7' are equal.
 */
const isSamePair = (one: AppointmentDTO, other: AppointmentDTO) =>
  `${one.doctor?.id}` === `${other.doctor?.id}` && `${one.patient?.id}` === `${other.patient?.id}`;

/** A pair's latest and next visits. Their chat's channel names only the one that was accepted last. */
export const pairVisits = readOperation({
  type: 'FETCH_PAIR_VISITS',
  field: 'pairVisits',
  about: idOf,
  *run(request: AboutAppointment): SagaIterator<AppointmentDTO[] | typeof notSignedIn> {
    const named: AppointmentDTO | typeof notSignedIn = yield call(readAppointment, request);
    if (named === notSignedIn) return named;
    // Without a pair there is nothing to search for.
    if (!pairOf(named)) return [named];
    const isPatient: boolean = yield select(
      (state: RootState) => state.LoginReducer.userRole === 'ROLE_PATIENT',
    );
    // The name merely narrows the search. Different people can share a first name, so the ids
    // decide below.
    const query = isPatient
      ? { doctorName: named.doctor?.firstName ?? undefined }
      : { patientName: named.patient?.firstName ?? undefined };
    const pages: (PageRecord<AppointmentDTO> | typeof notSignedIn)[] = yield all(
      readLists.map((read) => call(() => read(query).then(usablePage))),
    );
    // A list answered with `notSignedIn` adds no visits, and the others still count.
    const visits = pages.flatMap((page) => (page === notSignedIn ? [] : page.content));
    // The named appointment may be in the lists too. It is left out here because it is put first
    // below.
    const others = visits.filter(
      (visit) => `${visit.appointmentId}` !== `${named.appointmentId}` && isSamePair(visit, named),
    );
    return [named, ...others];
  },
});

export const PairVisitsReducer = requestSlice([pairVisits]);
