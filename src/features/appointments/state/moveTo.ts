import { answered } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { onceOnly } from '@/foundation/request';
import type { AppointmentStatus } from '@/records';
import { idOf, readBack, type AboutAppointment } from './appointmentRequests';

/**
 * Changes an appointment's status. Most such changes move money, so none may happen twice. After a lost
 * answer, the status shows whether the change was made; after a refusal, whether another phone had made it.
 */
export const moveTo = <Request extends AboutAppointment>(
  statuses: AppointmentStatus[],
  send: (request: Request) => Promise<unknown>,
) =>
  onceOnly<Request, { reply: unknown }>({
    name: `appointmentStatus ${statuses[0]}`,
    about: idOf,
    readsState: true,
    send: async (request) => ({ reply: await answered(send(request)) }),
    async readBack([first]) {
      const appointment = await readBack(first!.request);
      if (appointment.status == null) throw UNREADABLE_ANSWER;
      return statuses.includes(appointment.status) ? { reply: appointment } : undefined;
    },
  });
