/*
 * Plays calls between a patient and a doctor on two phones, and checks what both see and hear when
 * the connection drops or a camera is missing. Both join the same appointment through one helper,
 * and a call window reads the state of pictures and sound from the page. Faults are set up before
 * the app loads, by a socket route that can be cut or a script that replaces the camera request.
 */
import assert from 'node:assert/strict';
import type { Page, WebSocketRoute } from 'playwright-core';
import { demoAccounts } from '../backend/demoAccounts';
import { openDetails, withoutPushes } from './support/appointmentPages';
import { CallWindow } from './support/CallWindow';
import { journey, type JourneyTools } from './support/journey';

const { patient: amal, doctor: omar } = demoAccounts;

/**
 * The caller's options come last and replace the defaults. So whoever passes a function of his own
 * for the time before the start has to call withoutPushes in it, as callWire and withoutCamera do.
 */
async function join(
  { openPhone }: JourneyTools,
  options: NonNullable<Parameters<JourneyTools['openPhone']>[0]>,
) {
  const phone = await openPhone({ before: withoutPushes, media: ['camera', 'microphone'], ...options });
  await openDetails(phone, 1001);
  await phone.joinButton().click();
  return { phone, call: new CallWindow(phone) };
}

/** The connection between a phone and the call's socket, which the journey can cut. */
function callWire() {
  const sockets: WebSocketRoute[] = [];
  let isCut = false;
  return {
    before: async (page: Page) => {
      await withoutPushes(page);
      await page.routeWebSocket(
        /\/dev\/call$/,
        (socket) => void sockets.push(socket, ...(isCut ? [] : [socket.connectToServer()])),
      );
    },
    cut(forLong: boolean) {
      // The state changes before the sockets close, because the app may reconnect at once. A later
      // cut(false) closes the silent sockets, and the next ones reach the server. Emptying the
      // list keeps a closed socket from being closed again.
      isCut = forLong;
      return Promise.all(sockets.splice(0).map((socket) => socket.close()));
    },
  };
}

journey('a dropped call reconnects by itself, and whoever was muted stays muted', async (tools) => {
  const wire = callWire();
  const [patient, doctor] = await Promise.all([
    join(tools, { as: amal, before: wire.before }),
    join(tools, { as: omar }),
  ]);
  await Promise.all([patient.call.sees(2), doctor.call.sees(2)]);
  await patient.phone.press('videoCall:ownPicture');
  await patient.phone.press('videoCall:enlarge');
  await patient.phone.press('videoCall:otherPicture');
  await patient.call.sees(2);
  await patient.phone.screenshot('video-call-thumbnail');
  await patient.phone.press('videoCall:muteOther');
  await patient.phone.press('videoCall:mute');
  await doctor.call.hears(false);

  // The patient's own connection is missing. So the app says that it is connecting, not that the doctor has gone.
  await wire.cut(true);
  await patient.phone.page
    .getByRole('heading', { name: patient.phone.t('videoCall:isConnecting') })
    .waitFor();
  await patient.phone.button(patient.phone.t('videoCall:otherPicture')).waitFor({ state: 'hidden' });
  await wire.cut(false);
  await Promise.all([patient.call.sees(2), doctor.call.sees(2)]);
  // The patient had muted both the doctor and himself, so after reconnecting neither may hear the
  // other. Unmuting himself then gives the doctor the sound back.
  await Promise.all([patient.call.hears(false), doctor.call.hears(false)]);
  await patient.phone.press('videoCall:unmute');
  await doctor.call.hears();
});

/** Makes the camera fail, as on a computer that has none or whose camera another program uses. */
async function withoutCamera(page: Page) {
  await withoutPushes(page);
  await page.addInitScript(`{
    const ask = MediaDevices.prototype.getUserMedia;
    MediaDevices.prototype.getUserMedia = function (wish) {
      return wish.video ? Promise.reject(new DOMException('No camera', 'NotFoundError')) : ask.call(this, wish);
    };
  }`);
}

journey(
  'a patient without a camera takes part in a call, and twenty calls leave nothing open',
  async (tools) => {
    const [{ phone, call }, doctor] = await Promise.all([
      join(tools, { as: amal, before: withoutCamera }),
      join(tools, { as: omar }),
    ]);
    await Promise.all([call.sees(2), doctor.call.sees(2)]);
    await phone.screenshot('video-call-drawn');

    // The patient's own small picture disappears at once. On the doctor's
    // phone the large one stops now, and disappears a moment later.
    await phone.press('videoCall:cameraOff');
    await phone.button(phone.t('videoCall:cameraOn')).waitFor();
    assert.deepEqual([await call.pictures(), await doctor.call.pictures()], [[true], [false, true]]);

    await phone.open('Profile');
    await phone.onRoute('Profile');
    // Taken once the first call has been left, as the measure for the twenty that follow. A higher
    // number at the end would mean that visits leave something running.
    const beats = await call.beats();
    for (let visit = 0; visit < 20; visit++) {
      await phone.open('Home', { screen: 'Encounter', initial: false, params: { appointmentId: 1001 } });
      // Waits until the call is really on the screen. Leaving earlier would test twenty calls that
      // had hardly begun.
      await phone.button(phone.t('videoCall:ownPicture')).waitFor();
      await phone.open('Profile');
      await phone.onRoute('Profile');
    }
    assert.deepEqual([await call.stillOpen(), await call.beats()], [0, beats]);
  },
  { languages: ['en'] },
);
