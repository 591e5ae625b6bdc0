/** What a doctor changes in the own room. */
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

/** One after the other: an older word that was slow must not be the last to arrive. */
export const sendAvailability = (asked: InstantAvailabilityRequest) =>
  (lastSent = lastSent
    .catch(() => undefined)
    .then(() => post(Endpoints.CHANGE_AVAILABILITY_STATUS_URL, asked)));

/** No record tells how it stands. In doubt it is asked for again, which does no harm. */
export const availabilityChange = operation({
  type: 'CHANGE_AVAILABILITY_STATUS_INSTANT_APPOINTMENT',
  run({ changeAvailabilityStatusData }: { changeAvailabilityStatusData: InstantAvailabilityRequest }) {
    const ask = () => sendAvailability(changeAvailabilityStatusData);
    return settled(ask(), ask);
  },
});

/** With these a stay is over, and no call has come of it. */
export const ENDED: number[] = [
  Status.INSTANT_DECLINED,
  Status.INSTANT_NOT_CONDUCTED,
  Status.INSTANT_CANCELLED,
];

type Answer = Partial<ChannelUserAppointment> | null;
const changeStatus = (asked: InstantChangeStatusRequest) =>
  post(Endpoints.CHANGE_PATIENT_STATUS_URL, asked) as Promise<Answer | typeof notSignedIn>;

/** Whether nobody is left to decline: the room knows that patient no more, or as declined. */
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
      // Not `settled`, for which `{}` is a doubt: here it says that the room has no current patient.
      // A decline is refused, too, when its patient has left: then nothing more is to be done.
      const isDecline = asked.event_name === 'appointmentCancelled';
      if (isDecline && (await isDeclined(asked).catch(() => false))) return {};
      throw failure;
    }
  },
});

export type PatientQuestion = Pick<InstantChangeStatusRequest, 'channel_name' | 'userId'>;

/**
 * Who the current patient is or, with a `userId`, what has become of that one. The doctor's buttons wait while a patient
 * is called or declined, and not for this.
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

/** In doubt it is asked for again: the patient may have been called, and must not wait there alone. */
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
  run: ({ changeStatus }: { changeStatus: InstantChangeStatusRequest }) =>
    settled<unknown>(
      ApiClient.postRequestData(Endpoints.DECLINE_ALL_APPOINTMENTS_URL, JSON.stringify(changeStatus), true),
      async () => (await readPatientCount(changeStatus.channel_name)) === 0 || undefined,
    ),
});
