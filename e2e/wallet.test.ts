import assert from 'node:assert/strict';
import type { WalletTransaction } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { WalletPage } from './support/WalletPage';
import { yousef } from './support/Wizard';

const { patient, doctor } = demoAccounts;
const HISTORY = /payment\/patient\/history/;

const entries = (phone: Phone, kind: 'transaction' | 'payment') =>
  phone.page.getByTestId(kind).filter({ visible: true });

async function openFirstAppointment(phone: Phone) {
  const card = entries(phone, 'payment')
    .filter({ hasText: phone.t('Wallet:appointmentId') })
    .first();
  const id = await card.getByText(/^\d{4}$/).textContent();
  await card.getByRole('button').click();
  await phone.page.waitForFunction(`vireta.navigation.getCurrentRoute().params?.appointmentId === ${id}`);
}

journey(
  "a patient's transactions add up to the total, and lead to their appointments",
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: yousef });
    const wallet = new WalletPage(phone, api, yousef);
    await wallet.open();
    // Tunisia's 10 % are added to fees, never to what the wallet holds.
    await wallet.shows('Wallet:wallet', '$12.0');
    await wallet.shows('Wallet:myBalance', '$8.0');
    await wallet.shows('Wallet:promoBalance', '$4');
    await entries(phone, 'transaction').first().waitFor();
    const amounts = await entries(phone, 'transaction').getByText(/^\$/).allTextContents();
    // The newest first: four payments, and before them the two deposits.
    assert.deepEqual(amounts, ['$20.0', '$20.0', '$20.0', '$4.0', '$15.0', '$83.0']);

    await phone.press('Wallet:previousTransactions');
    await phone.tab('Screen:home').waitFor({ state: 'hidden' });
    await openFirstAppointment(phone);
    await phone.onRoute('AppointmentDetailsPatientMoreStack');
    await phone.press('Generic:goBack');
    await phone.press('Generic:goBack');
    await phone.tab('Screen:home').waitFor();
  },
  { country: 'TN' },
);

journey('a doctor in Libya sees each conversion, and no way to add credit', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: doctor });
  const wallet = new WalletPage(phone, api, doctor);
  await wallet.open();
  await wallet.shows('Wallet:wallet', wallet.dinars('1649.0'));
  await phone.text('$50.0 x 4.85 ($ to LYD) = 242.5 LYD').waitFor();
  for (const absent of ['Wallet:addCredit', 'Wallet:promoBalance'] as const) await phone.gone(absent);

  await phone.press('Wallet:previousTransactions');
  await openFirstAppointment(phone);
  await phone.onRoute('AppointmentDetails');
  await phone.tab('Screen:home').waitFor();
});

journey(
  'a history that fails, is empty, lacks its members, or has 2,000 entries',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: patient });
    const { page } = phone;
    async function refreshTo(json: unknown) {
      await page.unroute(HISTORY);
      await page.route(HISTORY, (route) => route.fulfill({ json }));
      await phone.press('Generic:refresh');
    }

    await page.route(HISTORY, connectionLost);
    await new WalletPage(phone, api, patient).open();
    await phone.see('Generic:error');
    await checkPage(phone, 'wallet-failed');
    await refreshTo([]);
    await phone.see('AppointmentsScreen:noDataFound');
    await phone.screenshot('wallet-empty');

    const topUp: WalletTransaction = { transactionType: 136, amount: 10, status: 1 };
    await refreshTo([null, {}, { ...topUp, transactionMeta: '{' }, { ...topUp, status: 0 }]);
    await phone.see('Wallet:transactionFailed');
    await checkPage(phone, 'wallet-odd');
    assert.doesNotMatch(
      (await entries(phone, 'transaction').allTextContents()).join(),
      /NaN|null|undefined|Invalid/,
    );

    await refreshTo(Array.from({ length: 2000 }, (_, index) => ({ ...topUp, amount: index + 1 })));
    await phone.text(`9700.0 ${phone.t('Wallet:lyd')}`).waitFor();
    const oldest = phone.text(`5.0 ${phone.t('Wallet:lyd')}`);
    await page.mouse.move(195, 600);
    let mostDrawn = 0;
    for (let turns = 0; turns < 3000 && !(await oldest.count()); turns++) {
      await page.mouse.wheel(0, 5000);
      mostDrawn = Math.max(mostDrawn, await page.getByTestId('transaction').count());
    }
    await oldest.waitFor();
    assert.ok(mostDrawn < 150, `${mostDrawn} rows were drawn at once`);
  },
  { languages: ['en'] },
);
