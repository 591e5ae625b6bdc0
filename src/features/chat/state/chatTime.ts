import { idOf, readBack, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { answered, ApiClient, Endpoints, pathOf, settled, withQuery } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, onceOnly, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, AppointmentPayingMethod } from '@/records';

export const isExtensionPending = ({ appointmentGeneralMeta }: AppointmentDTO) =>
  !!appointmentGeneralMeta?.currentChatExtensionRequestStatus;

/** Only a plain yes opens the chat: a gateway's notice is truthy too. */
async function readChatStatus({ appointmentId }: AboutAppointment) {
  const answer = await ApiClient.getRequestData(Endpoints.FETCH_CHAT_STATUS_URL + pathOf(appointmentId));
  if (answer === notSignedIn) return answer;
  if (answer === true || answer === 'true' || answer === 1) return true;
  if (!answer || answer === 'false') return false;
  throw UNREADABLE_ANSWER;
}

/** Whether the appointment's chat takes messages now. */
export const chatTime = readOperation({
  type: 'FETCH_CHAT_STATUS',
  field: 'chatStatus',
  failureIn: 'payload',
  run: readChatStatus,
  about: idOf,
});

export const chatStatusReducer = requestSlice([chatTime]);

/** A doctor names no paying method, and waives the fee. */
type Extension = AboutAppointment & { appointmentPayingMethod?: AppointmentPayingMethod };

/** Where the answer is lost, the request is found waiting for the doctor, or the chat open again. */
export const extendOnce = onceOnly({
  name: 'chatExtension',
  lasting: true,
  readsState: true,
  about: idOf,
  async send({ appointmentId, appointmentPayingMethod }: Extension): Promise<object> {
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

/** A request that the doctor has answered waits no longer. */
const answerExtension = (url: string) => (request: AboutAppointment) =>
  settled<unknown>(
    ApiClient.putRequestData(url + pathOf(request.appointmentId)),
    async () => !isExtensionPending(await readBack(request)) || undefined,
  );

export const extensionApproval = operation({
  type: 'APPROVE_CHAT_EXTENSION',
  names,
  run: answerExtension(Endpoints.APPROVE_CHAT_EXTENSION_URL),
});

export const extensionRefusal = operation({
  type: 'DECLINE_CHAT_EXTENSION',
  names,
  failureIn: 'payload',
  run: answerExtension(Endpoints.DECLINE_CHAT_EXTENSION_URL),
});
