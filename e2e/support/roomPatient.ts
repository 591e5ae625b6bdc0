import { after } from 'node:test';
import type Client from 'pusher-js';
import type { DoctorId, InstantPatientAuthParams, InstantRoomEvents, PatientProfile } from '@/records';
import type { Backend } from '../../backend/startBackend';
import { enterChannel } from '../../backend/testing/enterChannel';
import { apiOf, type Account } from './apiOf';

/** We disconnect all clients at the end: each would keep the test's process alive. */
const clients: Client[] = [];
after(() => clients.forEach((client) => client.disconnect()));

/** A patient played without a browser, who joins a doctor's room through the channels service's own client. */
export async function roomPatient(backend: Backend, account: Account, doctorId: DoctorId, problem: string) {
  const api = apiOf(backend);
  const { id, user } = await api<PatientProfile>(account, 'GET', '/api/patient/profile/');
  const channel_name = `presence-${doctorId}` as const;
  const booking: InstantPatientAuthParams = {
    id,
    user_type: 'patient',
    problem_details: problem,
    status: 'pending',
    start_time: '01-01-2026 00:00:00',
    is_new_appointment: true,
    appointment_paying_method: 0,
    promoMeta: JSON.stringify({ promoCode: null, platform: 2 }),
  };

  const { client, channel, entered } = enterChannel(new URL(backend.url).port, channel_name, (socket_id) =>
    api(account, 'POST', '/api/instantAppointment/auth', { socket_id, channel_name, ...booking }),
  );
  clients.push(client);
  await entered;

  return {
    userId: user.id,
    /** Waits for the next event of this kind that the room sends. */
    hears: <Event extends keyof InstantRoomEvents>(event: Event) =>
      new Promise<InstantRoomEvents[Event]>((resolve) =>
        channel.bind(event, ({ message }: { message: InstantRoomEvents[Event] }) => resolve(message)),
      ),
    /** Gives the place up, as the patient's app does. */
    async leave() {
      await api(account, 'POST', '/api/instantAppointment/leaveRoom', {
        channel_name,
        id,
        user_type: 'patient',
      });
      channel.trigger('client-removed_patient', { message: 'Removed' });
      client.disconnect();
    },
    /** Loses the connection, and keeps the place. */
    disconnect: () => client.disconnect(),
  };
}
