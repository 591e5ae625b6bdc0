import assert from 'node:assert/strict';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

road('a call is joined, muted, swapped and left, and gives the engine back', async ({ openPhone, os }) => {
  const phone = await openPhone({ as: demoAccounts.patient });
  const { agora, keepAwake } = phone.sdks;
  await phone.open('Home', { screen: 'Encounter', initial: false, params: { appointmentId: 1001 } });
  await phone.until('the channel', () => agora.call.channel === 'appointment-1001');
  assert.equal(
    JSON.stringify(phone.callsOf('PermissionsAndroid.requestMultiplePermissions')),
    os === 'android' ? '[[["android.permission.CAMERA","android.permission.RECORD_AUDIO"]]]' : '[]',
  );
  assert.deepEqual(agora.pictures(), [0]);
  assert.ok(keepAwake.isAwake());

  agora.arrive(7);
  await phone.button(phone.t('videoCall:ownPicture')).waitFor();
  assert.deepEqual(agora.pictures(), [7, 0]);
  await phone.press('videoCall:mute');
  await phone.press('videoCall:ownPicture');
  await phone.press('videoCall:enlarge');
  await phone.button(phone.t('videoCall:otherPicture')).waitFor();
  assert.deepEqual([agora.pictures(), agora.call.muted], [[0, 7], { audio: true, video: false }]);

  agora.go(7);
  await phone.until('the other to be gone', () => agora.pictures().length === 1);
  await phone.press('AppointmentsScreen:endCall');
  await phone.until('the engine to end', () => !agora.call.isRunning);
  assert.equal(agora.call.channel, undefined);
  assert.ok(!keepAwake.isAwake());

  // The next call finds the engine as new.
  await phone.press('encounterScr:cancel');
  await phone.open('Home', { screen: 'Encounter', initial: false, params: { appointmentId: 1001 } });
  await phone.until('the channel again', () => agora.call.channel);
  assert.deepEqual(agora.call.muted, { audio: false, video: false });
});
