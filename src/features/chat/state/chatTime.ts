import { idOf, readBack, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { answered, ApiClient, Endpoints, pathOf, withQuery } from '@/foundation/api';
import { isNoAnswer, UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, onceOnly, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, AppointmentId, AppointmentPayingMethod } from '@/records';

export const isExtensionPending = ({ appointmentGeneralMeta }: AppointmentDTO) =>
  !!appointmentGeneralMeta?.currentChatExtensionRequestStatus;

/** Whether the answer is a gateway's sentence or a bare `{}`, which say neither yes nor no. */
const saysNothing = (answer: unknown) =>
  typeof answer === 'object' ? Object.keys(answer ?? {}).length === 0 : /\s/.test(String(answer));

/** Whether one appointment has chat time. A server may also say yes by a record, such as that of the time left. */
async function readChatStatus({ appointmentId }: AboutAppointment) {
  const answer = await ApiClient.getRequestData<unknown>(
    Endpoints.FETCH_CHAT_STATUS_URL + pathOf(appointmentId),
  );
  if (answer === notSignedIn) return notSignedIn;
  if (!answer || answer === 'false') return false;
  if (saysNothing(answer)) throw UNREADABLE_ANSWER;
  return true;
}

/** An appointment, and the `others` of the same patient and doctor, in the order in which we ask about them. */
type AboutVisits = AboutAppointment & { others?: AppointmentId[] };

/** Whether any of these visits has chat time. The server may refuse to say for one, such as a visit to a clinic. */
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

/** A doctor names no paying method, and so waives the fee. */
type Extension = AboutAppointment & { appointmentPayingMethod?: AppointmentPayingMethod };

interface Extended {
  answer?: unknown;
  /** The extension had already been paid for, as from another phone. */
  byEarlierTry?: true;
  /** The chat was open already, so the patient's payment was not sent. */
  isOpenAlready?: boolean;
}

/**
 * Extends the chat time once. If the answer was lost, a request that waits for the doctor or an open chat
 * shows that it was done.
 */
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

/**
 * Sends a doctor's answer to a request for more time, once. He has answered, on whichever phone, when no request waits
 * any more and the chat is open or closed as he wanted.
 */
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
