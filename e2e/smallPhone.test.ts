import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { doctors, toursSeen, Wizard } from './support/Wizard';

const amal = demoAccounts.patient;

journey('on a small phone Pay Now shows without scrolling, and a very long name fits', async (tools) => {
  const phone = await tools.openPhone({ as: amal, stored: toursSeen, width: 360, height: 640 });
  const wizard = new Wizard(phone, tools.api, amal);
  await wizard.open(doctors.for15);
  await wizard.fillIn('chat', 'A rash');

  // We click at the button's place, since a press by its name would scroll to it first.
  const { x, y, width, height } = (await phone.button(phone.t('AppointmentWizard:payNow')).boundingBox())!;
  await phone.page.getByTestId('moreBelow').filter({ visible: true }).first().waitFor();
  await phone.page.mouse.click(x + width / 2, y + height - 1);
  await wizard.booked();

  await phone.text(/Hana Gharbi|هناء الغربي/).evaluate((name) => (name.textContent = 'W'.repeat(60)));
  await checkPage(phone, 'booked-long-name');
});
