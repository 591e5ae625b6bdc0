import assert from 'node:assert/strict';
import type { ChatPush, GenericPush } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { openDetails } from './support/appointmentPages';
import { CallWindow } from './support/CallWindow';
import { ChatPage } from './support/ChatPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import { playTray, trayOf } from './support/notificationTray';
import type { Phone } from './support/Phone';
import { fileNamed, RecordForm } from './support/RecordForm';
import { roomBooking } from './support/roomBooking';
import { signIn } from './support/signInSteps';
import { toursSeen, yousef } from './support/Wizard';

const { patient: amal } = demoAccounts;
const VISIT = 1001;
const TRACE = /secret|Amal|أمل|218910000001/;

/** All that the store holds, except the language slice: it keeps the language last asked for. */
const inStore = (phone: Phone) =>
  phone.page.evaluate<object>(
    `JSON.parse(JSON.stringify({ ...vireta.store.getState(), LanguageReducer: undefined }))`,
  );

journey(
  'a patient who signs in finds nothing of the previous one, whatever was under way at the sign-out',
  async ({ openPhone, backend, api }) => {
    const phone = await openPhone({
      as: amal,
      stored: toursSeen,
      media: ['camera', 'microphone'],
      before: playTray,
    });
    const { page } = phone;

    await phone.open('StartInstantAppointment', roomBooking(24, 'A secret rash'));
    await phone.see('appointmentCard:pending');

    const form = new RecordForm(phone);
    await form.openFrom('Medical Reports');
    await form.type('healthRecords:issuedBy', 'Dr Secret');
    await form.type('healthRecords:description', 'Secret');
    await form.attach(fileNamed('secret.pdf'), fileNamed('second secret.pdf'));
    const upload = await holdNext(page, /\/files\//);
    await form.save();
    const uploading = await upload.request;

    const chat = await new ChatPage(phone).open(VISIT);
    await chat.say('A secret message');
    await chat.rows('A secret message').waitFor();
    await chat.field().fill('A secret draft');

    const list = await holdNext(page, /api\/appointment\/patient\/comingDay/);
    await openDetails(phone, VISIT);
    const listing = await list.request;
    const response = await listing.fetch();
    await phone.joinButton().click();
    await new CallWindow(phone).sees(1);

    // The server misses the sign-out, and sends notifications for as long as the phone's push token is valid.
    await page.route(/api\/logout/, connectionLost);
    await page.evaluate(`vireta.store.dispatch({ type: 'LOGOUT_USER' })`);
    await phone.see('landingScreen:caringForYou');
    const message = 'A secret push';
    const sendbird = JSON.stringify({ channel: { channel_url: 'a', name: 'Amal - Omar' } });
    const push = (data: ChatPush | GenericPush) => backend.push(101, data);
    const pushBoth = () =>
      push({ message, sendbird }) +
      push({ title: 'Vireta', message, type: 'appointment', refId: '1001', subType: '' });
    while (pushBoth() > 0) await page.waitForTimeout(100);

    const guest = await openPhone({ stored: toursSeen });
    await page.waitForTimeout(1000);
    assert.deepEqual(await inStore(phone), await inStore(guest));
    assert.deepEqual(await phone.stored(), await guest.stored());
    const call = new CallWindow(phone);
    assert.deepEqual([await call.stillOpen(), await call.beats()], [0, 0]);

    const sent: string[] = [];
    await signIn(phone, yousef);
    await phone.tab('Screen:home').waitFor();
    page.on('request', (request) => sent.push(request.url()));
    await Promise.all([uploading.continue(), listing.fulfill({ response })]);
    await page.waitForTimeout(1000);
    assert.deepEqual(
      sent.filter((url) => /\/files\/|imageUpload/.test(url)),
      [],
    );
    const everything = [await inStore(phone), await phone.stored(), await trayOf(page).texts()];
    assert.doesNotMatch(JSON.stringify(everything), TRACE);
    assert.doesNotMatch(await page.evaluate<string>('document.body.innerText'), TRACE);
    assert.deepEqual(await api(yousef, 'GET', '/api/medicalReport/'), []);
  },
);
