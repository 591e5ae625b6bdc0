/** The requests that begin and end a session. They take the token that they need as an argument. */
import { device } from '@/platform/device';
import { documentPicker } from '@/platform/documentPicker';
import { push } from '@/platform/push';
import { supportChat } from '@/platform/supportChat';
import type { DeviceLogout, DeviceRegistration, LoginResponse } from '@/records';
import { deviceStorage, type StorageKey } from '../storage/deviceStorage';
import { keptDoubts } from '../storage/keptDoubts';
import { sessionToken } from '../storage/sessionToken';
import { Endpoints } from './Endpoints';
import { messageOf } from './failure';
import { JSON_CONTENT } from './send';
import { sendRead } from './sendRead';
import { answerWith, sendWrite } from './sendWrite';

const SESSION_KEYS: StorageKey[] = [
  'deviceToken',
  'accountInfo',
  'profile',
  'joinedCall',
  // What an instant room has stored, such as the name of the doctor's current patient.
  'isSubbed',
  'isSubbedDate',
  'removeRoomTime',
  'doctorSelected',
  'encounterJoined',
  'InstantAppointmentAvailability',
  'channelAlreadyExist',
  'channelUserAppointment',
];

const headersWith = (token?: string | null) => ({
  ...JSON_CONTENT,
  Accept: '*/*',
  Authorization: token ? `Bearer ${token}` : undefined,
});
const post = (url: string, record: object, token?: string | null) =>
  sendWrite({ method: 'POST', url, body: JSON.stringify(record), headers: headersWith(token) });
const logAs = (prefix: string) => (thrown: unknown) => console.warn(prefix, messageOf(thrown));

export const postJwtLogin = async (url: string, record: object) =>
  answerWith<LoginResponse>('id_token', (await post(url, record)).data);
export const postJwtRegister = (url: string, record: object) => post(url, record);

export const getRequestData = <Answer>(url: string, token: string) =>
  sendRead<Answer>({ url, headers: headersWith(token) });

export async function registerDeviceToken(url: string, pushToken: string, token: string) {
  await deviceStorage.set('deviceToken', pushToken).catch(logAs('The push token was not stored:'));
  await post(url, { os: device.os, token: pushToken } satisfies DeviceRegistration, token);
}

export const unregisterDevice = (url: string, pushToken: string | null, token: string | null) =>
  post(url, { os: device.os, fcmDeviceToken: pushToken } satisfies DeviceLogout, token);

let ending: Promise<void> | undefined;

async function endPushes() {
  if (!(await deviceStorage.get('pushesToEnd'))) return;
  await push.renewToken();
  await deviceStorage.remove('pushesToEnd');
}

/**
 * Stops the last session's push notifications. A server that has missed the sign-out goes on sending them,
 * and the phone would show them to anybody. Without a connection we try again at the next start or sign-in.
 */
export const endLastPushes = () =>
  (ending ??= endPushes()
    .catch(logAs('The last pushes were not ended:'))
    .finally(() => (ending = undefined)));

let endRegistration: (() => void) | undefined;

/** Registers this device for push notifications, now and with each new push token, until the sign-out. */
export async function saveDeviceTokenToDB(answer?: Pick<LoginResponse, 'id_token'>) {
  if (!answer) return;
  let ended = false;
  const register = async (pushToken: string) => {
    if (!ended) await registerDeviceToken(Endpoints.REST_URI_DEVICE, pushToken, answer.id_token);
  };
  const logFailure = logAs('The device was not registered:');
  try {
    endRegistration?.();
    const stopListening = push.onTokenRefresh((pushToken) => register(pushToken).catch(logFailure));
    endRegistration = () => {
      ended = true;
      stopListening();
    };
    await endLastPushes();
    await register(await push.getToken());
  } catch (thrown) {
    logFailure(thrown);
  }
}

interface PartingRequest {
  url: string;
  data: object;
  /** The request waits until this has ended. */
  after?: Promise<unknown>;
}

/**
 * Ends the session on this device. Resolves once its stored data is removed, and does not wait until the
 * server has been told. `readParting` gives what the session still has to send, such as that a patient leaves
 * an instant room. It runs while the data is still there, and these requests go out before the token ends.
 */
export async function removeDeviceTokenFromDb(readParting?: () => Promise<PartingRequest[]>) {
  endRegistration?.();
  endRegistration = undefined;
  deviceStorage.set('pushesToEnd', 'true').catch(logAs('The last pushes may go on:'));
  const [pushToken, token, parting = []] = await Promise.all([
    deviceStorage.get('deviceToken').catch(() => null),
    sessionToken.take(),
    readParting?.().catch(() => undefined),
    keptDoubts.leaveForOwner(),
  ]);
  const said = parting.map(async ({ url, data, after }) => {
    await after;
    await post(url, data, token).catch(logAs('The server missed the parting:'));
  });
  Promise.all(said)
    .then(() => unregisterDevice(Endpoints.REST_URI_DELETE_DEVICE, pushToken, token))
    .catch(logAs('The server missed the sign-out:'));
  await removeSessionKeys();
}

export async function removeSessionKeys() {
  documentPicker.forgetPicked();
  const logFailure = logAs('A session key was not removed:');
  const removals = SESSION_KEYS.map((key) => deviceStorage.remove(key).catch(logFailure));
  await Promise.all([...removals, keptDoubts.remove()]);
}

/** Hands the push token, and each new one, to the support chat. Gives the function that stops this. */
export function saveDeviceTokenToFreshChatServer() {
  async function save() {
    const pushToken = await push.getServiceToken();
    if (pushToken) await supportChat.setPushRegistrationToken(pushToken);
  }
  const start = () => save().catch(logAs('The support chat has no push token:'));
  start();
  return push.onTokenRefresh(start);
}
