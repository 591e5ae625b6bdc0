import assert from 'node:assert/strict';
import type { authoriseRoom as Authorise } from '@/features/instantRooms/state/authoriseRoom';
import type { Channels, RoomNews } from '@/platform/channels/types';
import type { InstantRoomChannel } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const LEILAS = 'presence-24';
const leila = { phone: '+218920000024', password: demoAccounts.doctor.password };

road(
  'a patient returns to an instant room after a lost connection, but not to one that refused him',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: demoAccounts.patient });
    const { channels } = phone.app.require<{ channels: Channels }>('src/platform/channels/index.ts');
    const { authoriseRoom } = phone.app.require<{ authoriseRoom: typeof Authorise }>(
      'src/features/instantRooms/state/authoriseRoom.ts',
    );
    let asked = 0;
    function enter(name: InstantRoomChannel) {
      const heard: RoomNews[] = [];
      const authorise = (socketId: string) =>
        authoriseRoom(name, socketId, {
          id: 11,
          user_type: 'patient',
          problem_details: 'سعال & حمى',
          status: 'pending',
          start_time: '01-01-2030 10:00:00',
          is_new_appointment: ++asked === 1 || name !== LEILAS,
          appointment_paying_method: 0,
          promoMeta: '{"promoCode":null,"platform":1}',
        });
      const room = channels.enter(name, authorise, (news) => heard.push(news));
      const hear = (news: RoomNews['news'], times = 1) =>
        phone.until(`${times} times ${news}`, () => heard.filter((one) => one.news === news)[times - 1]);
      return { room, heard, hear };
    }

    const { heard, hear, room } = enter(LEILAS);
    await hear('entered');
    await phone.until('a place in line', () =>
      heard.some((one) => one.news === 'event' && one.name === 'yourNumber'),
    );
    assert.equal(room.tell('client-added_new_patient', 'Added'), true);
    const [waiting] = await api<{ problem_details: string }[]>(
      leila,
      'GET',
      `/api/instantAppointment/room/getListOfAllPatients?channelName=${LEILAS}`,
    );
    assert.equal(waiting?.problem_details, 'سعال & حمى');

    phone.sdks.webSockets.cut();
    await hear('entered', 2);
    assert.equal(asked, 2);

    const omars = enter('presence-21');
    const refused = await omars.hear('refused');
    const closings = omars.heard.filter((one) => one.news === 'connection' && !one.isOpen);
    assert.deepEqual(closings, [], 'the next room is told of no lost connection when the last one is left');
    assert.equal((refused as { refusal: { response: { status: number } } }).refusal.response.status, 409);
    const askedBefore = asked;
    phone.sdks.webSockets.cut();
    await phone.wait(60_000);
    assert.equal(asked, askedBefore, 'a refused room is not asked for again');
  },
  { causes: [/Request refused:', 409/] },
);
