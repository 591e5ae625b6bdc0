/*
 * Walks through booking, tabs and filter by key presses and checks after each move where the focus
 * has gone. A lazy `:focus` locator is joined with the expected element, so each check waits until
 * both are the same. The checkout stays open behind the home tab for the page check there.
 */
import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { doctors, toursSeen, Wizard } from './support/Wizard';

const amal = demoAccounts.patient;

journey('the focus follows the page, moves by arrow keys, and never enters hidden tabs', async (tools) => {
  const phone = await tools.openPhone({ as: amal, stored: toursSeen });
  const { page, t } = phone;
  const wizard = new Wizard(phone, tools.api, amal);
  const focused = page.locator(':focus');
  // Arabic runs from right to left, so the next tab lies to the left.
  const onwards = tools.language === 'ar' ? 'ArrowLeft' : 'ArrowRight';

  await wizard.open(doctors.for15);
  await focused.and(phone.text(t('SelectModeScreen:selectMode'))).waitFor();
  await wizard.toggleMode('chat');
  await phone.button(t('AppointmentWizard:next')).press('Enter');
  await focused.and(page.getByRole('heading')).waitFor();

  // The arrow key must both move the focus and select the second choice, as in a native group of
  // radio buttons.
  await wizard.choices().first().press('ArrowDown');
  assert.ok(await wizard.choices().nth(1).and(focused).isChecked());
  await wizard.problem().fill('A rash');
  await wizard.toCheckout();

  await page.route('**/patient/add/v1?*', (route) => route.fulfill({ status: 400, json: {} }));
  const payNow = phone.button(t('AppointmentWizard:payNow'));
  await payNow.press('Enter');
  await phone.see('Generic:error');
  // After a failed payment the focus is back on the button, so Enter can try again.
  await focused.and(payNow).waitFor();

  await phone.tab('Screen:home').press(onwards);
  await focused.and(phone.tab('Screen:offers')).waitFor();
  await phone.tab('Screen:home').press('Enter');
  await phone.onRoute('Profile');
  await checkPage(phone, 'home-over-checkout');

  await phone.open('BookAppointment', { screen: 'DoctorsListing', params: { specialityId: 1 } });
  await phone.button(t('doctorFilter:filters')).press('Enter');
  await focused.and(phone.text(t('doctorFilter:filters'))).waitFor();
  await phone.button(t('AppointmentDetails:cancel')).press('Enter');
  await focused.and(phone.text(t('DoctorsListing:selectDoctor'))).waitFor();
});
