import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, take } from 'redux-saga/effects';
import { getAuthorizationHeader } from '@/foundation/api/send';
import { perform, type Handlers } from '@/foundation/request';
import { borrowLine, giveBackLine, htiNumber } from '../state/htiNumber';

const { request, reset } = htiNumber.types;

/** The server may have only one line to lend, so we give back the last one before we ask for the next. */
let lastReturn: Promise<unknown> = Promise.resolve();

/**
 * Borrows a voice line, and holds it for as long as this runs. Both a reset and a sign-out end that. Then the
 * line is given back: at once, or as soon as it is granted.
 */
function* fetchHTINumberDataHandler(action: UnknownAction): SagaIterator {
  const authorization: string | undefined = yield call(getAuthorizationHeader);
  const line = lastReturn.then(borrowLine);
  try {
    yield call(() => perform({ ...htiNumber, run: () => line }, action));
    yield take(reset);
  } finally {
    lastReturn = line.then((lent) => giveBackLine(lent, authorization)).catch(() => {});
  }
}

export const voiceCallsHandlers: Handlers = [
  {
    types: [request, reset],
    latest: true,
    *work(action) {
      if (action.type === request) yield call(() => fetchHTINumberDataHandler(action));
    },
  },
];
