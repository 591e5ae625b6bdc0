import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { answered, isInDoubt, isNoAnswer, statusOf, type ErrorRecord } from '@/foundation/api';
import { CLOCK_TOLERANCE_MS } from '@/foundation/clock';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { inTime, onceOnly, type Doubt, type Made, type OnceOnly, type Try } from '@/foundation/request';
import type { Lyd, TransactionType, Usd, WalletTransaction } from '@/records';
import { PAYMENT_STATUS } from './paymentCodes';
import { readPatientHistory } from './paymentHistory';
import { postedRateOf } from './postedRateOf';

/** The amount or the voucher of a top-up. A voucher does not say what it is worth. */
export type AskedFor = { dollars: Usd } | { dinars: Lyd } | { voucher: string };

interface Provider<Request> {
  type: TransactionType;
  send: (request: Request) => Promise<unknown>;
  askedFor: (request: Request) => AskedFor;
}

/** `alike`: how many top-ups of this type and amount were in the history before this one, if it could be read. */
interface Counted<Request> {
  request: Request;
  alike?: number;
}

/** A new top-up, or a request that sends nothing and only looks for the earlier ones. */
export type TopUpRequest<Request> = Request | Try<Counted<Request>>;

export interface TopUpOnce<Request> extends Pick<OnceOnly<Counted<Request>, object>, 'doubtIn'> {
  run: (request: TopUpRequest<Request>) => SagaIterator<Made<object>>;
  askedFor: Provider<Request>['askedFor'];
}

const isCheck = <Request>(request: TopUpRequest<Request>): request is Try<Counted<Request>> =>
  !!(request as Try<object>).checkOnly;

const isPostedSince = ({ createdAt }: WalletTransaction, moment: number) =>
  convertToLocalJSDate(createdAt ?? '').getTime() >= moment - CLOCK_TOLERANCE_MS;

/**
 * Whether the posted amount can be the one asked for. It may differ a little: a provider can keep a fee, and
 * rates are rounded. Without an amount or a rate it counts as the same.
 */
function isWorth(asked: AskedFor, posted: WalletTransaction) {
  if ('voucher' in asked) return true;
  const rate = 'dollars' in asked ? 1 : postedRateOf(posted);
  if (posted.amount == null || !rate) return true;
  const amount = 'dollars' in asked ? asked.dollars : asked.dinars;
  return Math.abs(posted.amount * rate - amount) <= Math.max(amount / 10, 2);
}

/**
 * A provider's own codes begin at 1000. Such a refusal is clear, even if the server sends it with the status
 * 500.
 */
function refusedByProvider(failure: ErrorRecord) {
  const { status } = (failure.response?.data ?? {}) as { status?: unknown };
  return isInDoubt(failure) && Number(status) >= 1000 ? { ...failure, inDoubt: undefined } : failure;
}

/**
 * A top-up that is never made twice. If the answer is lost, we look into the history, which names no card, voucher
 * or invoice. So we count: the top-up has gone through if there is one more of its type and amount than before. Its
 * time decides only if we could not count, since a top-up of a minute ago would pass for this one.
 *
 * For a voucher that is not enough. Another voucher's credit looks the same, and a patient who hears that his has
 * been redeemed throws it away. So it counts as redeemed only once the provider has refused to take it again.
 */
export function topUpOnce<Request>({ type, send, askedFor }: Provider<Request>): TopUpOnce<Request> {
  const topUpsLike = (request: Request, history: WalletTransaction[]) =>
    history.filter(
      (entry) =>
        entry.transactionType === type &&
        entry.status !== PAYMENT_STATUS.FAILED &&
        isWorth(askedFor(request), entry),
    );

  /** If the history cannot be read, the patient can pay all the same. Without a connection we send nothing. */
  const count = (request: Request) =>
    readPatientHistory().then(
      ({ data }) => topUpsLike(request, data).length,
      (failure) => (isNoAnswer(failure) ? Promise.reject(failure) : undefined),
    );

  const isSame = (one: Counted<Request>, other: Counted<Request>) =>
    JSON.stringify(one.request) === JSON.stringify(other.request);

  const once = onceOnly({
    name: `top-up ${type}`,
    lasting: true,
    // Each request has a card's token, a voucher, a one-time code or an invoice, which can be used only once.
    isSame,
    // The payment must not wait for a history that hangs.
    prepare: async ({ request }) => ({ request, alike: await inTime(count(request)) }),
    send: ({ request }: Counted<Request>) =>
      answered(send(request)).then(
        (): object => ({}),
        (failure) => Promise.reject(refusedByProvider(failure)),
      ),
    async readBack(tries, refused) {
      const { data: history } = await readPatientHistory();
      const isMade = tries.some(({ request: { request, alike }, sentAt }) => {
        if ('voucher' in askedFor(request) && !(refused && isSame(refused, { request }))) return false;
        const topUps = topUpsLike(request, history);
        return alike === undefined
          ? topUps.some((topUp) => isPostedSince(topUp, sentAt))
          : topUps.length > alike;
      });
      return isMade ? {} : undefined;
    },
  });

  /**
   * If the provider refuses a voucher whose first sending had no answer, we forget the voucher, so that the
   * patient can correct its number.
   */
  function* run(request: TopUpRequest<Request>): SagaIterator<Made<object>> {
    if (isCheck(request)) return yield call(once.run, request);
    try {
      return yield call(once.run, { request });
    } catch (failure) {
      const open: Doubt<Counted<Request>> | undefined = yield select(once.doubtIn);
      const isOpen = !!open?.tries.some((earlier) => isSame(earlier.request, { request }));
      const isRefused = !isInDoubt(failure) && statusOf(failure) !== undefined;
      if ('voucher' in askedFor(request) && isOpen && isRefused) yield call(once.forget);
      throw failure;
    }
  }

  return { doubtIn: once.doubtIn, run, askedFor };
}
