/*
 * Plays the doctor's side of an instant room by posting to the back end under one account and one
 * channel name. Opening authorises the doctor on the channel; connecting does so too, but with the
 * socket id of a live client. The other calls move patients on, start the encounter or leave the
 * room.
 */
import type { ChannelAuthorisation } from '@/platform/channels/types';
import type { ChannelUserAppointment, DoctorId } from '@/records';
import { HOUR, toServerTime } from '../../backend/model/time';
import type { Backend } from '../../backend/startBackend';
import { enterChannel } from '../../backend/testing/enterChannel';
import type { Api } from './apiOf';

/** A doctor with an instant room, played over the API. */
export function roomDoctor(api: Api, id: DoctorId) {
  const account = { phone: `+2189200000${id}`, password: 'doctor-demo' };
  const post = <Answer>(path: string, body: object) =>
    api<Answer>(account, 'POST', `/api/instantAppointment/${path}`, {
      channel_name: `presence-${id}`,
      ...body,
    });
  // The default socket id serves callers that open the room without a live connection. The room
  // ends one hour from now.
  const open = (fee: number, socket_id = '1.1') =>
    post<ChannelAuthorisation>('auth', {
      id,
      fee,
      socket_id,
      user_type: 'doctor',
      room_end_time: toServerTime(Date.now() + HOUR),
    });
  return {
    next: () => post('changeStatus', { event_name: 'reviewStatus' }),
    decline: (cancel_reason: string) =>
      post('changeStatus', { event_name: 'appointmentCancelled', status: 'declined', cancel_reason }),
    async start() {
      // The encounter needs the patient's user id, so the room is asked for it first.
      const { user_id: userId } = await post<ChannelUserAppointment>('changeStatus', {
        event_name: 'fetchUsers',
      });
      return post('startEncounter', { event_name: 'joinEncounter', userId, specialityDTO: [] });
    },
    open,
    /** Enters the open room, as the doctor's phone does. The function that it gives cuts the connection. */
    async connect(backend: Backend) {
      const { port } = new URL(backend.url);
      // Entering authorises through `open` with a fee of 0, whatever fee an earlier call set.
      const { client, entered } = enterChannel(port, `presence-${id}`, (socketId) => open(0, socketId));
      await entered;
      return () => client.disconnect();
    },
    close: () => post('leaveRoom', { id, user_type: 'doctor' }),
  };
}
