/*
 * Reads, marks and deletes notifications as a patient, then lets a doctor's requests fail and
 * sends her a new notification. The checks rest on the number of cards in the open tab, and each
 * step changes the numbers for the steps after it. Adding or moving a step, or changing the seeded
 * notifications, therefore shifts the counts that follow.
 */
import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts } from '../backend/demoAccounts';
import { cards, fact } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { refusedInJargon } from './support/loseAnswer';
import { underEachFault } from './support/underEachFault';

const { patient: amal, doctor: omar } = demoAccounts;
/**
 * The `$` limits this to the list itself, so requests to update a notification pass by.
 */
const LIST = /\/api\/notification\/$/;

const cardOf = (phone: Phone, title: TranslationKey) => cards(phone).filter({ hasText: phone.t(title) });
/**
 * Needs exactly one card with this title, since a click fails when several elements match. The
 * button's name must match in full, because the label for read could otherwise also find the one
 * for unread.
 */
const pressOn = (phone: Phone, title: TranslationKey, button: TranslationKey) =>
  cardOf(phone, title)
    .getByRole('button', { name: phone.t(button), exact: true })
    .click();

/**
 * Waits for exactly this many cards. For 3, the card at index 3 must be absent and the one at
 * index 2 visible. The first check alone would also pass while the list is still empty.
 */
async function lists(phone: Phone, count: number) {
  await cards(phone).nth(count).waitFor({ state: 'hidden' });
  if (count > 0)
    await cards(phone)
      .nth(count - 1)
      .waitFor();
  else await phone.see('AppointmentsScreen:noDataFound');
}

journey('a patient opens, marks and deletes notifications, one by one and all', async ({ openPhone }) => {
  const phone = await openPhone({ as: amal });
  await phone.tab('Screen:more').click();
  await phone.press('Menu:notifications');
  await lists(phone, 3);
  await phone.screenshot('notifications');
  await checkPage(phone, 'notifications');

  await phone.text(phone.t('notificationsScr:appointmentAccepted')).click();
  await fact(phone, 'AppointmentDetails:appointmentId', '1004');
  await phone.open('Notifications');
  await lists(phone, 2);
  await pressOn(phone, 'notificationsScr:reminder', 'notificationsScr:read');
  // Opening one notification and marking another has taken the unread ones from 3 to 1, and both
  // now count among the 4 read ones.
  await lists(phone, 1);

  await phone.tab('mainNotification:read').click();
  await lists(phone, 4);
  // The wait starts before the tap and is awaited after it; otherwise a quick request could be
  // missed.
  const markedAgain = phone.page.waitForRequest(/notificationId=\d+&seen=true/);
  await phone.text(phone.t('notificationsScr:appointmentAccepted')).click();
  await markedAgain;
  await phone.open('Notifications');
  await phone.tab('mainNotification:read').click();
  await lists(phone, 4);
  await pressOn(phone, 'notificationsScr:reminder', 'notificationsScr:delete');
  // Only once it has faded in does the dialog have its role, and react to the Escape key.
  await phone.page.getByRole('dialog').waitFor();
  await phone.page.keyboard.press('Escape');
  await pressOn(phone, 'notificationsScr:feeRefunded', 'notificationsScr:delete');
  await phone.press('Alert:confirm');
  // One card fewer than 4: Escape left the reminder alone, and the confirmed deletion removed the
  // refund.
  await lists(phone, 3);
  await pressOn(phone, 'notificationsScr:reminder', 'notificationsScr:unread');
  await lists(phone, 2);
  await phone.press('mainNotification:deletAllread');
  await phone.press('Alert:ok');
  await lists(phone, 0);
  await phone.screenshot('notifications-empty');

  await phone.tab('mainNotification:unRead').click();
  // The one that was never opened, and the reminder that was marked unread again.
  await lists(phone, 2);
  await phone.press('mainNotification:markAllRead');
  await lists(phone, 0);

  await phone.tab('notificationsScr:system').click();
  await lists(phone, 2);
  assert.equal(await cards(phone).getByRole('button').count(), 2);
  await phone.screenshot('notifications-system');
  await cards(phone).last().click();
  await phone.onRoute('Wallet');
});

journey(
  'a doctor is told when notifications cannot be read or changed, and sees a new one at once',
  async ({ openPhone, api }) => {
    const phone = await openPhone({
      as: omar,
      // The answer succeeds but holds no list, which the app must treat as a failure. It is in
      // place before the app loads, so the first reading meets it.
      before: (page) => page.route(LIST, (route) => route.fulfill({ json: {} })),
    });
    await phone.open('Notifications');
    await phone.button(phone.t('Generic:refresh')).waitFor();
    await phone.screenshot('notifications-failed');
    await phone.page.unroute(LIST);
    await phone.press('Generic:refresh');
    await lists(phone, 3);

    await underEachFault(
      phone,
      /notification\/update/,
      () => phone.press('mainNotification:markAllRead'),
      'Generic:error',
      refusedInJargon,
    );
    // None of the failed attempts may have marked anything as read.
    await lists(phone, 3);

    // The patient's change reaches the doctor's open page by itself: the fourth card appears
    // without a refresh.
    await api(amal, 'PUT', '/api/appointment/patient/update/1004', { problemDetails: 'Worse' });
    await phone.press('notificationsScr:close');
    await lists(phone, 4);

    await phone.tab('notificationsScr:system').click();
    await lists(phone, 1);
    await cards(phone).click();
    await phone.page.waitForFunction('vireta.navigation.getCurrentRoute().name.startsWith("Calendar")');
  },
  { languages: ['en'] },
);
