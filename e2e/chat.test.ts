import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { demoAccounts } from '../backend/demoAccounts';
import { SUPPORT_AGENT_ID } from '../backend/model/chats';
import { seededChannelUrl } from '../backend/seeds/seedChats';
import { chatLine } from '../backend/testing/chatLine';
import { ChatPage, chatWire } from './support/ChatPage';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost } from './support/loseAnswer';

const { patient, doctor } = demoAccounts;
const art = (name: string, mimeType: string) => ({
  name,
  mimeType,
  buffer: readFileSync(`backend/art/${name}`),
});

journey('a patient and a doctor write to each other, with files, typing and ticks', async ({ openPhone }) => {
  const [amal, omar] = await Promise.all([
    openPhone({ as: patient }),
    openPhone({ as: doctor, width: 360, height: 640 }),
  ]);
  const [hers, his] = [new ChatPage(amal), new ChatPage(omar)];
  const unread = (count: number) =>
    omar.page.getByRole('img', { name: `${omar.t('chat:unread')}: ${count}` });
  await Promise.all([amal.open('Conversations'), omar.open('Conversations')]);
  await amal.field(amal.t('conversations:searchByProvider')).fill('oma');
  await amal.button(/Leila/).waitFor({ state: 'hidden' });
  await amal.button(/Omar/).click();

  await hers.say('My pulse is <90 now');
  await hers.ticks('pulse is', 'chat:sent').waitFor();
  await unread(3).waitFor();
  await omar.screenshot('conversations-unread');
  await omar.button(/Amal/).click();
  await hers.ticks('pulse is', 'chat:read').waitFor();

  await his.field().fill('ممتاز، استمري');
  await amal.see('chat:typing');
  await amal.screenshot('chat-typing');
  await omar.press('chat:send');
  await hers.rows('ممتاز').waitFor();
  // A screen reader speaks only the message that has just come, not all that she sees.
  assert.equal(await amal.page.getByRole('log').innerText(), 'Omar El Fitouri: ممتاز، استمري');
  await amal.gone('chat:typing');

  await hers.attach('chat:picture', art('scan.png', 'image/png'));
  await omar
    .button(`${omar.t('Generic:viewFile')} scan.png`)
    .locator('img')
    .waitFor({ state: 'attached' });
  await his.attach('chat:file', art('document.pdf', 'application/pdf'));
  await amal.text('document.pdf').waitFor();
  await hers.attach('chat:video', { ...art('scan.png', 'video/mp4'), name: 'walk.mp4' });
  await omar.button(`${omar.t('chat:video')} walk.mp4`).click();
  // The file is called a video and is none.
  await omar.see('Generic:fileNotOpened');
  await omar.button(`${omar.t('Generic:viewFile')} walk.mp4`).waitFor();
  await omar.press('chat:attach');
  await checkPage(omar, 'chat-files');

  // A chat that lies under another page marks no message as read.
  await omar.button('Amal Ben Salem').click();
  await omar.onRoute('AppointmentDetails');
  await hers.say('Are you still there?');
  await omar.page.getByText('Are you still there?').first().waitFor({ state: 'attached' });
  await hers.ticks('still there', 'chat:sent').waitFor();
  await omar.press('Generic:goBack');
  await hers.ticks('still there', 'chat:read').waitFor();

  await omar.press('Generic:goBack');
  await omar.onRoute('Conversations');
  await hers.say('One more thing');
  const row = (await omar.button(/One more thing/).boundingBox())!;
  const [from, to] = omar.language === 'ar' ? [80, 240] : [240, 80];
  await omar.page.mouse.move(from, row.y + 30);
  await omar.page.mouse.down();
  await omar.page.mouse.move(to, row.y + 30, { steps: 5 });
  await omar.page.mouse.up();
  await omar.screenshot('conversations-swiped');
  await omar.press('conversations:markAsRead');
  await hers.ticks('One more thing', 'chat:read').waitFor();
  assert.equal(await unread(1).count(), 0);
});

journey('no chat message is lost or doubled by a dropped connection', async ({ openPhone, backend }) => {
  const wire = chatWire();
  const amal = await openPhone({ as: patient, before: wire.before });
  const omar = await chatLine(backend.url, doctor);
  const url = seededChannelUrl(1001);
  const chat = await new ChatPage(amal).open(1001);

  wire.cutAt('Its answer is lost');
  await chat.say('Its answer is lost');
  await amal.see('chat:notSent');
  await omar.say(url, 'Written meanwhile');
  await amal.press('chat:sendAgain');
  await chat.say('Written offline');
  await chat.rows('Written offline').getByText(amal.t('chat:sending')).waitFor();
  await amal.screenshot('chat-offline');
  wire.mend();
  await chat.rows('Written meanwhile').waitFor();

  // On a slow machine the message has failed by now, and somebody must send it again.
  while (!(await chat.ticks('Written offline', 'chat:sent').isVisible()))
    await amal
      .button(amal.t('chat:sendAgain'))
      .click({ timeout: 200 })
      .catch(() => {});

  const upload = await holdNext(amal.page, /\/files\//);
  await chat.attach('chat:file', art('document.pdf', 'application/pdf'));
  const uploading = await upload.request;
  await amal.press('Generic:goBack');
  await connectionLost(uploading);
  await amal.see('chat:failedElsewhere');
  await amal.see('chat:notSent');
  await checkPage(amal, 'conversations-unsent');
  await chat.open(1001);
  await amal.see('chat:notSent');
  await checkPage(amal, 'chat-unsent');
  await amal.open('More', { screen: 'Menu' });
  await amal.press('Menu:logout');
  await amal.see('chat:unsentWillBeLost');
  await amal.screenshot('chat-unsent-sign-out');
  await amal.press('Alert:cancel');
  await chat.open(1001);
  await amal.press('chat:sendAgain');
  await chat.ticks('document.pdf', 'chat:sent').waitFor();

  const texts = [
    'document.pdf',
    'Written offline',
    'Written meanwhile',
    'Its answer is lost',
    'See you in the call.',
  ];
  const kept = (await omar.ask('messages', { url })).slice(0, texts.length);
  assert.deepEqual(
    kept.map(({ text, file }) => file?.name ?? text),
    texts,
  );
  for (const text of texts) assert.equal(await chat.rows(text).count(), 1, text);

  // Two messages have got no answer when the system ends the app. One of them has arrived, the other has not.
  const [arrived, unsent] = [chat.rows('Arrived unheard'), chat.rows('Never sent')];
  wire.cutAt('Arrived unheard');
  await chat.say('Arrived unheard');
  await arrived.getByText(amal.t('chat:notSent')).waitFor();
  await chat.say('Never sent');
  await unsent.getByText(amal.t('chat:notSent')).waitFor();
  wire.mend();
  await amal.page.reload();
  await amal.tab('Screen:home').waitFor();
  await chat.open(1001);
  await chat.ticks('Arrived unheard', 'chat:sent').waitFor();
  assert.equal(await arrived.count(), 1);
  await amal.press('chat:sendAgain');
  await chat.ticks('Never sent', 'chat:sent').waitFor();
});

journey(
  'a patient retries a chat that could not be read, and reads back to its first message',
  async ({ openPhone }) => {
    const wire = chatWire();
    wire.cut();
    const amal = await openPhone({ as: patient, before: wire.before, width: 360, height: 640 });
    await amal.open('Conversations');
    await amal.see('Generic:error');
    await amal.screenshot('conversations-failed');
    const chat = await new ChatPage(amal).open(1001);
    await amal.onRoute('RealTimeChat');
    await amal.see('Generic:error');
    await amal.screenshot('chat-failed');

    await amal.page.route(/enableStatus/, (route) => route.fulfill({ json: {} }));
    wire.mend();
    await amal.press('Generic:refresh');
    await chat.rows('See you in the call.').waitFor();
    await amal.see('Generic:error');
    assert.equal(await chat.field().count(), 0);
    await amal.page.unroute(/enableStatus/);
    await amal.press('Generic:refresh');
    await chat
      .field()
      .fill('A long draft, which needs more than one line of the field, and stays while she reads.');

    async function scrollBackTo(target: ReturnType<typeof amal.text>) {
      await amal.page.mouse.move(180, 300);
      while ((await target.count()) === 0) await amal.page.mouse.wheel(0, -300);
    }
    await scrollBackTo(amal.button(amal.t('chat:loadEarlier')));
    await amal.screenshot('chat-earlier');
    await amal.press('chat:loadEarlier');
    await scrollBackTo(amal.text(/^Good morning, doctor/));
    await amal.gone('chat:loadEarlier');
  },
  { languages: ['en'] },
);

journey('a patient opens the chat with medical support by "Doctor Assistant"', async ({ openPhone }) => {
  const stored = { BookAppointmentOptionsOverlay: 'true', OnlineSpecialitiesOverlay: 'true' };
  const amal = await openPhone({ as: patient, stored, width: 360, height: 640 });
  const chat = new ChatPage(amal);
  await amal.open('BookAppointment', { screen: 'Specialities' });
  await amal.page.route(/medicalSupport/, (route) => route.fulfill({ json: {} }), { times: 1 });
  await amal.screenshot('specialities');
  await amal.press('BookAppointment:doctorAssistant');
  await amal.see('Generic:error');
  // The chat must count as medical support's even if the agent has an ordinary name.
  const agent = {
    id: SUPPORT_AGENT_ID,
    firstName: 'Sara',
    lastName: 'Ali',
    user: { id: SUPPORT_AGENT_ID + 180 },
  };
  await amal.page.route(/medicalSupport/, (route) => route.fulfill({ json: agent }));
  await amal.press('BookAppointment:doctorAssistant');
  await amal.page.getByRole('heading', { name: 'Medical Support', exact: true }).waitFor();
  await chat.say('Which doctor should I see?');
  await chat.ticks('Which doctor', 'chat:sent').waitFor();
  await checkPage(amal, 'chat-support');

  await amal.open('Conversations');
  await amal.button(/Which doctor/).click();
  await chat.say('Or none?');
  await amal.button('Medical Support').click();
  await amal.page.getByRole('heading', { name: /Medical Support|طبيب مساعد/ }).waitFor();
  await amal.onRoute('ViewDoctorProfile');
});
