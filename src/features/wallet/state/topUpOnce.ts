import type { SagaIterator } from 'redux-saga';
import { isNoAnswer } from '@/foundation/api/failure';
import { CLOCK_TOLERANCE_MS, timeOf } from '@/foundation/clock';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { onceOnly, type Made, type OnceOnly, type Try } from '@/foundation/request';
import type { TransactionType, WalletTransaction } from '@/records';
import { PAYMENT_STATUS } from './paymentCodes';
import { readPatientHistory } from './paymentHistory';

/** `before`: how many top-ups of its kind the history held when it was sent, if it could be read. */
interface Counted<Request> {
  request: Request;
  before?: number;
}

/** A new top-up, or the `check` that `useDoubt` gives. */
export type TopUpRequest<Request> = Request | Try<Counted<Request>>;

export interface TopUpOnce<Request> extends Pick<OnceOnly<Counted<Request>, object>, 'doubtIn'> {
  run: (request: TopUpRequest<Request>) => SagaIterator<Made<object>>;
}

const PATIENCE_MS = 8000;
const patienceEnds = () =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), PATIENCE_MS));

const isCheck = <Request>(request: TopUpRequest<Request>): request is Try<Counted<Request>> =>
  !!(request as Try<object>).checkOnly;

const isPostedSince = ({ createdAt }: WalletTransaction, moment: number) =>
  convertToLocalJSDate(createdAt ?? '').getTime() >= moment - CLOCK_TOLERANCE_MS;

/**
 * A top-up that is never made twice. The history names neither voucher nor invoice, and by its time a top-up of
 * a minute ago would pass for this one. So one has gone through when there is one more of its kind than before.
 * Only where they could not be counted does the time decide.
 */
export function topUpOnce<Request>(
  type: TransactionType,
  send: (request: Request) => Promise<unknown>,
): TopUpOnce<Request> {
  const isOfItsKind = ({ transactionType, status }: WalletTransaction) =>
    transactionType === type && status !== PAYMENT_STATUS.FAILED;

  /** A history that fails must not keep anybody from paying. Without a connection nothing is sent. */
  const count = () =>
    readPatientHistory().then(
      ({ data }) => data.filter(isOfItsKind).length,
      (failure) => (isNoAnswer(failure) ? Promise.reject(failure) : undefined),
    );

  const once = onceOnly({
    name: `top-up ${type}`,
    lasting: true,
    // Nor may one that hangs.
    prepare: async ({ request }) => ({ request, before: await Promise.race([count(), patienceEnds()]) }),
    send: ({ request }: Counted<Request>) => send(request).then((): object => ({})),
    async readBack(tries) {
      const history = await readPatientHistory();
      const topUps = history.data.filter(isOfItsKind);
      const isMade = tries.some(({ request: { before }, sentAt }) =>
        before === undefined
          ? topUps.some((topUp) => isPostedSince(topUp, timeOf(sentAt)))
          : topUps.length > before,
      );
      return isMade ? {} : undefined;
    },
  });

  return {
    doubtIn: once.doubtIn,
    run: (request) => once.run(isCheck(request) ? request : { request }),
  };
}
