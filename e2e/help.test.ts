import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';

async function showsSupport({ page }: Phone, title: string, user: RegExp) {
  const view = page.getByRole('dialog', { name: title });
  await view.getByText(user).waitFor();
  await view.getByRole('button').click();
}

journey(
  'support gets the phone number of a patient who asks for help, until the sign-out',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: demoAccounts.patient });
    await phone.open('AppointmentDetailsPatientMoreStack', { appointmentId: 1010 });
    await phone.button(phone.t('AppointmentDetails:reportDispute')).waitFor();
    await phone.screenshot('dispute');
    await phone.press('AppointmentDetails:reportDispute');
    await showsSupport(phone, 'Premium Support', /\+218910000001/);

    await phone.tab('loginScreen:help').click();
    await phone.see('Menu:FAQs');
    await phone.screenshot('help');
    await phone.press('Menu:FAQs');
    await showsSupport(phone, 'Tags', /\+218910000001/);

    const context = phone.page.context();
    await context.route(/vireta\.example/, (route) => route.fulfill({ body: '' }));
    const [site] = await Promise.all([context.waitForEvent('page'), phone.press('loginScreen:redirectWeb')]);
    await site.waitForURL(/\/landing\?loginPopUp=yes$/);
    await site.close();

    await phone.open('Menu');
    await phone.press('Menu:logout');
    await phone.tab('settingsScreen:account').waitFor();
    await phone.tab('loginScreen:help').click();
    await phone.press('Menu:chat');
    await showsSupport(phone, 'Premium Support', /Unregistered User$/);
  },
);
