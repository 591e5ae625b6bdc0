/** The writes by which a doctor runs the room. */
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { answerWith, ApiClient, Endpoints, settled } from '@/foundation/api';
import { notSignedIn, operation, requestSlice, underWay } from '@/foundation/request';
import type {
  ChannelUserAppointment,
  InstantAvailabilityRequest,
  InstantChangeStatusRequest,
  InstantStartEncounterReply,
  InstantStartEncounterRequest,
} from '@/records';
import { readPatientCount, readWaitingList } from './waitingLine';

const post = (url: string, request: object) => ApiClient.postRequestData(url, JSON.stringify(request));

let lastSent: Promise<unknown> = Promise.resolve();

/** Sends one request after the other: an older one that was slow must not be the last to arrive. */
export const sendAvailability = (asked: InstantAvailabilityRequest) =>
  (lastSent = lastSent
    .catch(() => undefined)
    .then(() => post(Endpoints.CHANGE_AVAILABILITY_STATUS_URL, asked)));

/**
 * The doctor's switch for new patients. No record tells its position, so in doubt we send it again, which does
 * no harm.
 */
export const availabilityChange = operation({
  type: 'CHANGE_AVAILABILITY_STATUS_INSTANT_APPOINTMENT',
  run({ changeAvailabilityStatusData }: { changeAvailabilityStatusData: InstantAvailabilityRequest }) {
    const ask = () => sendAvailability(changeAvailabilityStatusData);
    return settled(ask(), ask);
  },
});

/** The statuses of a stay that has ended without a call. */
export const ENDED: number[] = [
  Status.INSTANT_DECLINED,
  Status.INSTANT_NOT_CONDUCTED,
  Status.INSTANT_CANCELLED,
];

type Answer = Partial<ChannelUserAppointment> | null;
const changeStatus = (asked: InstantChangeStatusRequest) =>
  post(Endpoints.CHANGE_PATIENT_STATUS_URL, asked) as Promise<Answer | typeof notSignedIn>;

/**
 * Whether nobody is left to decline: the patient is not in line, and any stay that the room still knows of has ended.
 */
async function isDeclined({ channel_name, userId }: InstantChangeStatusRequest) {
  const [waiting, patient] = await Promise.all([
    readWaitingList(channel_name),
    changeStatus({ channel_name, event_name: 'fetchLostAppointment', userId }),
  ]);
  if (waiting === notSignedIn || patient === notSignedIn) return false;
  if (waiting.some(({ user_id }) => user_id === userId)) return false;
  return patient?.user_id !== userId || ENDED.includes(patient?.status ?? 0);
}

/** Calls the next patient or declines one, as its `event_name` says. */
export const patientStatusChange = operation({
  type: 'CHANGE_PATIENT_STATUS',
  names: { reset: 'RESET_CHANNEL_APPOINTMENT' },
  async run({ changeStatus: asked }: { changeStatus: InstantChangeStatusRequest }): Promise<Answer> {
    try {
      return (await changeStatus(asked)) as Answer;
    } catch (failure) {
      // We do not use `settled`, which takes `{}` for no answer: here it says that the room has no current
      // patient. A decline is also refused when its patient has left, and then it counts as done.
      const isDecline = asked.event_name === 'appointmentCancelled';
      if (isDecline && (await isDeclined(asked).catch(() => false))) return {};
      throw failure;
    }
  },
});

export type PatientQuestion = Pick<InstantChangeStatusRequest, 'channel_name' | 'userId'>;

/**
 * Asks who the current patient is or, with a `userId`, what has become of that one. The doctor's buttons wait
 * for `patientStatusChange`, and must not wait for this.
 */
export const patientQuestion = operation({
  type: 'ASK_ABOUT_PATIENT',
  run: ({ channel_name, userId }: PatientQuestion) =>
    changeStatus(
      userId
        ? { channel_name, event_name: 'fetchLostAppointment', userId }
        : { channel_name, event_name: 'fetchUsers' },
    ),
});

export const ChangePatientStatusReducer = requestSlice([underWay('isLoading', patientStatusChange)]);

/**
 * Calls the patient into the consultation. In doubt we send it again: the patient may have been called, and
 * must not wait there alone.
 */
export const encounterStart = operation({
  type: 'START_PUSHER_ENCOUNTER',
  run({ encounter }: { encounter: InstantStartEncounterRequest }) {
    const ask = async () => {
      const answer = await post(Endpoints.START_PUSHER_ENCOUNTER_URL, encounter);
      const { appointmentId } = answerWith<InstantStartEncounterReply>('appointmentId', answer);
      return { appointmentId: Number(appointmentId) };
    };
    return settled(ask(), ask);
  },
});

/** Declines everyone who waits. */
export const declineAll = operation({
  type: 'DECLINE_ALL_APPOINTMENTS',
  run: ({ changeStatus: asked }: { changeStatus: InstantChangeStatusRequest }) =>
    settled<unknown>(
      ApiClient.postRequestData(Endpoints.DECLINE_ALL_APPOINTMENTS_URL, JSON.stringify(asked), true),
      async () => (await readPatientCount(asked.channel_name)) === 0 || undefined,
    ),
});
