import dayjs from 'dayjs';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import { playClock } from './support/playClock';
import { doctors, toursSeen, Wizard } from './support/Wizard';

const amal = demoAccounts.patient;

journey('an open calendar shows the new month once it begins, and turns by a swipe', async (tools) => {
  const phone = await tools.openPhone({
    as: amal,
    stored: toursSeen,
    before: playClock,
  });
  const { page } = phone;
  const wizard = new Wizard(phone, tools.api, amal);
  await wizard.open(doctors.for15);
  await wizard.toggleMode('video');
  await wizard.next();
  await phone.see('BookAppointment:findAnother');

  await page.clock.setSystemTime(dayjs().add(1, 'month').date(2).hour(12).toDate());
  await phone.press('BookAppointment:findAnother');
  const marked = page.getByRole('radio', { name: phone.t('AppointmentWizard:hasFreeTimes') });
  await marked.filter({ hasText: /^10$/ }).waitFor();

  // In this calendar a swipe to the next month also chooses its first day.
  const [from, to] = tools.language === 'ar' ? [100, 300] : [300, 100];
  await page.mouse.move(from, 250);
  await page.mouse.down();
  await page.mouse.move(to, 250, { steps: 5 });
  await page.mouse.up();
  await wizard.choices(true).filter({ hasText: /^1$/ }).waitFor();
});
