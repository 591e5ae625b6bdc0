import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const OMAR = { en: 'Omar El Fitouri', ar: 'عمر الفيتوري' };

road(
  'a patient joins a call, mutes it, swaps the pictures and leaves, and the engine ends',
  async (tools) => {
    const { openPhone, os, language } = tools;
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

    /** Waits until the page's heading says this about the doctor, and a screen reader has been told. */
    async function says(presence: TranslationKey) {
      const sentence = `${OMAR[language]} ${phone.t(presence)}`;
      await phone.until(sentence, () => phone.announced().at(-1) === sentence);
      await phone.role('heading', new RegExp(`^${OMAR[language]}\\s+${phone.t(presence)}$`)).waitFor();
    }
    await says('videoCall:isAwaited');

    agora.arrive(7);
    await says('videoCall:isHere');
    // The phone's own connection drops. That tells nothing about the doctor, so the app says that it is connecting.
    agora.connect(false);
    await says('videoCall:isConnecting');
    agora.connect(true);
    await says('videoCall:isHere');
    await phone.button(phone.t('videoCall:ownPicture')).waitFor();
    assert.deepEqual(agora.pictures(), [7, 0]);
    await phone.press('videoCall:mute');
    await phone.press('videoCall:ownPicture');
    await phone.press('videoCall:enlarge');
    await phone.button(phone.t('videoCall:otherPicture')).waitFor();
    assert.deepEqual([agora.pictures(), agora.call.muted], [[0, 7], { audio: true, video: false }]);

    agora.go(7);
    await phone.until('the other to be gone', () => agora.pictures().length === 1);
    await says('videoCall:hasGone');
    // The patient looks at the notifications and comes back. The call starts afresh.
    await phone.open('Notifications');
    await phone.tab('Screen:home').click();
    await says('videoCall:hasGone');
    await phone.press('AppointmentsScreen:endCall');
    await phone.until('the engine to end', () => !agora.call.isRunning);
    assert.equal(agora.call.channel, undefined);
    assert.ok(!keepAwake.isAwake());

    // The next call is not muted, though this one was.
    await phone.press('encounterScr:cancel');
    await phone.open('Home', { screen: 'Encounter', initial: false, params: { appointmentId: 1001 } });
    await phone.until('the channel again', () => agora.call.channel);
    assert.deepEqual(agora.call.muted, { audio: false, video: false });
  },
);
