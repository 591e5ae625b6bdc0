import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { onceOnly, type Made, type OnceOnly, type Try } from '@/foundation/request';
import type { TransactionType } from '@/records';
import { PAYMENT_STATUS } from './paymentCodes';
import { readPatientHistory } from './paymentHistory';

/** `before`: how many top-ups of its kind the history held when it was sent. */
interface Counted<Request> {
  request: Request;
  before: number;
}

/** A new top-up, or the `check` that `useDoubt` gives. */
export type TopUpRequest<Request> = Request | Try<Counted<Request>>;

export interface TopUpOnce<Request> extends Pick<OnceOnly<Counted<Request>, object>, 'doubtIn'> {
  run: (request: TopUpRequest<Request>) => SagaIterator<Made<object>>;
}

const isCheck = <Request>(request: TopUpRequest<Request>): request is Try<Counted<Request>> =>
  !!(request as Try<object>).checkOnly;

/**
 * A top-up that is never made twice. The history names neither voucher nor invoice, and by its time a top-up of
 * a minute ago would pass for this one. So one has gone through when there is one more of its kind than before.
 */
export function topUpOnce<Request>(
  type: TransactionType,
  send: (request: Request) => Promise<unknown>,
): TopUpOnce<Request> {
  const count = async () =>
    (await readPatientHistory()).filter(
      ({ transactionType, status }) => transactionType === type && status !== PAYMENT_STATUS.FAILED,
    ).length;

  const once = onceOnly({
    name: `top-up ${type}`,
    lasting: true,
    send: ({ request }: Counted<Request>) => send(request).then((): object => ({})),
    async readBack(tries) {
      const now = await count();
      return tries.some(({ request }) => request.before < now) ? {} : undefined;
    },
  });

  return {
    doubtIn: once.doubtIn,
    *run(request) {
      return yield call(once.run, isCheck(request) ? request : { request, before: yield call(count) });
    },
  };
}
