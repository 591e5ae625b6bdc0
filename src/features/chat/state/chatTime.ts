import { idOf, readBack, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { answered, ApiClient, Endpoints, pathOf, withQuery } from '@/foundation/api';
import { isNoAnswer, UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, onceOnly, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, AppointmentId, AppointmentPayingMethod } from '@/records';

export const isExtensionPending = ({ appointmentGeneralMeta }: AppointmentDTO) =>
  !!appointmentGeneralMeta?.currentChatExtensionRequestStatus;

/** A gateway's sentence or a bare `{}`, which are no yes either. */
const saysNothing = (answer: unknown) =>
  typeof answer === 'object' ? Object.keys(answer ?? {}).length === 0 : /\s/.test(String(answer));

/** A server may word its yes as it likes, as by the record of the time that is left. */
async function readChatStatus({ appointmentId }: AboutAppointment) {
  const answer = await ApiClient.getRequestData<unknown>(
    Endpoints.FETCH_CHAT_STATUS_URL + pathOf(appointmentId),
  );
  if (answer === notSignedIn) return notSignedIn;
  if (!answer || answer === 'false') return false;
  if (saysNothing(answer)) throw UNREADABLE_ANSWER;
  return true;
}

/** With the other visits of the same pair, in the order in which to ask for them. */
type AboutVisits = AboutAppointment & { others?: AppointmentId[] };

/** A server may refuse to say for one of them, such as a visit to a clinic: another can still be open. */
async function readPairStatus({ appointmentId, others = [] }: AboutVisits) {
  const failures: unknown[] = [];
  for (const id of [appointmentId, ...others]) {
    try {
      const isOpen = await readChatStatus({ appointmentId: id });
      if (isOpen !== false) return isOpen;
    } catch (failure) {
      if (isNoAnswer(failure)) throw failure;
      failures.push(failure);
    }
  }
  if (failures.length > 0) throw failures[0];
  return false;
}

/** Whether the chat takes messages now: while any of these visits has chat time. */
export const chatTime = readOperation({
  type: 'FETCH_CHAT_STATUS',
  field: 'chatStatus',
  failureIn: 'payload',
  run: readPairStatus,
  about: ({ appointmentId, others = [] }) => [appointmentId, ...others].join(),
});

export const chatStatusReducer = requestSlice([chatTime]);

/** A doctor names no paying method, and waives the fee. */
type Extension = AboutAppointment & { appointmentPayingMethod?: AppointmentPayingMethod };

interface Extended {
  answer?: unknown;
  /** Paid for from another phone. */
  byEarlierTry?: true;
  /** The doctor has waived the fee meanwhile, and nothing was sent. */
  isOpenAlready?: boolean;
}

/** Where the answer is lost, the request is found waiting for the doctor, or the chat open again. */
export const extendOnce = onceOnly<Extension, Extended>({
  name: 'chatExtension',
  lasting: true,
  readsState: true,
  about: idOf,
  async send({ appointmentId, appointmentPayingMethod }) {
    if (appointmentPayingMethod !== undefined) {
      if (isExtensionPending(await readBack({ appointmentId }))) return { byEarlierTry: true };
      if ((await readChatStatus({ appointmentId })) === true) return { isOpenAlready: true };
    }
    const url = withQuery(Endpoints.EXTEND_CHAT_URL + pathOf(appointmentId), { appointmentPayingMethod });
    return { answer: await answered(ApiClient.putRequestData(url)) };
  },
  async readBack([first]) {
    const { request } = first!;
    if (request.appointmentPayingMethod !== undefined && isExtensionPending(await readBack(request)))
      return {};
    const isOpen = await readChatStatus(request);
    if (isOpen === notSignedIn) throw UNREADABLE_ANSWER;
    return isOpen ? {} : undefined;
  },
});

const names = { reset: 'EXTEND_CHAT_RESET' };

export const chatExtension = operation({ type: 'EXTEND_CHAT', names, run: extendOnce.run });

/** A request that the doctor has answered, on whichever phone, waits no longer, and the chat is open or stays closed. */
const answerOnce = (url: string, opensChat: boolean) =>
  onceOnly<AboutAppointment, object>({
    name: `chatExtension ${opensChat ? 'approval' : 'refusal'}`,
    about: idOf,
    readsState: true,
    send: async ({ appointmentId }) => ({
      answer: await answered(ApiClient.putRequestData(url + pathOf(appointmentId))),
    }),
    async readBack([first]) {
      const { request } = first!;
      if (isExtensionPending(await readBack(request))) return undefined;
      return (await readChatStatus(request)) === opensChat ? {} : undefined;
    },
  });

export const extensionApproval = operation({
  type: 'APPROVE_CHAT_EXTENSION',
  names,
  run: answerOnce(Endpoints.APPROVE_CHAT_EXTENSION_URL, true).run,
});

export const extensionRefusal = operation({
  type: 'DECLINE_CHAT_EXTENSION',
  names,
  failureIn: 'payload',
  run: answerOnce(Endpoints.DECLINE_CHAT_EXTENSION_URL, false).run,
});
