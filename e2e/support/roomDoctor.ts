import type { ChannelUserAppointment, DoctorId } from '@/records';
import { HOUR, toServerTime } from '../../backend/model/time';
import type { Api } from './apiOf';

/** A doctor with an instant room, played over the API. */
export function roomDoctor(api: Api, id: DoctorId) {
  const account = { phone: `+2189200000${id}`, password: 'doctor-demo' };
  const post = <Answer>(path: string, body: object) =>
    api<Answer>(account, 'POST', `/api/instantAppointment/${path}`, {
      channel_name: `presence-${id}`,
      ...body,
    });
  return {
    next: () => post('changeStatus', { event_name: 'reviewStatus' }),
    decline: (cancel_reason: string) =>
      post('changeStatus', { event_name: 'appointmentCancelled', status: 'declined', cancel_reason }),
    async start() {
      const { user_id: userId } = await post<ChannelUserAppointment>('changeStatus', {
        event_name: 'fetchUsers',
      });
      return post('startEncounter', { event_name: 'joinEncounter', userId, specialityDTO: [] });
    },
    open: (fee: number) =>
      post('auth', {
        id,
        fee,
        user_type: 'doctor',
        socket_id: '1.1',
        room_end_time: toServerTime(Date.now() + HOUR),
      }),
    close: () => post('leaveRoom', { id, user_type: 'doctor' }),
  };
}
