import { convertToUTC } from '@/foundation/format/dates';
import type { AppointmentDTO, AppointmentStatus } from '@/records';
import { visitsToAsk } from './visitsToAsk';

const [APPROVED, CANCELLED, CONDUCTED]: AppointmentStatus[] = [1, 3, 5];
const PAID_FOR = { currentChatExtensionRequestStatus: 1 } as const;
const HOUR = 3_600_000;
const now = Date.now();
const visit = (appointmentId: number, status: AppointmentStatus | undefined, inHours: number) =>
  ({
    appointmentId,
    status,
    startTime: convertToUTC(new Date(now + inHours * HOUR)),
    endTime: convertToUTC(new Date(now + (inHours + 1) * HOUR)),
  }) as AppointmentDTO;

test.each([
  [
    'a follow-up on a later day comes after the visit during which it was accepted',
    [visit(9, APPROVED, 72), visit(7, APPROVED, -0.5)],
    [7, 9],
  ],
  [
    'a visit of today comes first, although the chat is still linked to an earlier one',
    [visit(7, CONDUCTED, -50), visit(9, APPROVED, 1)],
    [9, 7],
  ],
  [
    'a cancelled follow-up comes after the visit that it followed',
    [visit(9, CANCELLED, -2), visit(7, CONDUCTED, -50)],
    [7, 9],
  ],
  [
    'a cancelled visit is left out if the chat is not linked to it',
    [visit(9, APPROVED, 1), visit(8, CANCELLED, -4)],
    [9],
  ],
  [
    'a visit for which more time was paid comes before a later one',
    [visit(9, CONDUCTED, -80), { ...visit(7, CONDUCTED, -160), appointmentGeneralMeta: PAID_FOR }],
    [7, 9],
  ],
  [
    'the latest three come first, then the one that the chat is linked to',
    [5, 6, 7, 8].map((id) => visit(id, CONDUCTED, id * 24 - 300)),
    [8, 7, 6, 5],
  ],
])('%s', (_, visits, asked) => {
  expect(visitsToAsk(visits, now)).toEqual(asked);
});
