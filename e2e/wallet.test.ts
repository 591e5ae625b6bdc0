import assert from 'node:assert/strict';
import type { AppointmentDTO, PatientProfile, PatientAvailabilitySlot, WalletTransaction } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { DAY, toServerTime } from '../backend/model/time';
import { bookingBody } from '../backend/testing/testServer';
import { checkPage } from './support/checkPage';
import { journey, type Account } from './support/journey';
import { connectionLost } from './support/loseAnswer';
import { measureMemory } from './support/measureMemory';
import { setInBackground } from './support/notificationTray';
import type { Phone } from './support/Phone';
import { WalletPage } from './support/WalletPage';
import { doctors, yousef } from './support/Wizard';

const { patient, doctor } = demoAccounts;
const HISTORY = /payment\/patient\/history/;
const PROFILE = /api\/patient\/profile/;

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
    // The newest first: three payments, the promotional credit, a payment and a deposit.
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
  'a patient can read a wallet whose history fails, is empty or odd, or has 2,000 entries',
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

    // Balances that the server leaves out must not show as zero. They are read again at the return to the app,
    // since a payment page outside may have changed them.
    await page.route(PROFILE, async (route) => {
      const profile = (await (await route.fetch()).json()) as PatientProfile;
      const user = { ...profile.user, balance: null, promoBalance: undefined };
      await route.fulfill({ json: { ...profile, user } });
    });
    await phone.press('Generic:refresh');
    await phone.gone('Wallet:myBalance');
    await checkPage(phone, 'wallet-no-balances');
    await page.unroute(PROFILE);
    await setInBackground(page, true);
    await setInBackground(page, false);
    await phone.see('Wallet:myBalance');

    await refreshTo(Array.from({ length: 2000 }, (_, index) => ({ ...topUp, amount: index + 1 })));
    await phone.text(`9700.0 ${phone.t('Wallet:lyd')}`).waitFor();
    await page.mouse.move(195, 600);
    const drawn = async () => (await page.getByTestId('transaction').last().textContent()) ?? '';
    async function scrollDownTo(dinars: number) {
      while (Number(/([\d.]+) LYD/.exec(await drawn())?.[1]) > dinars) await page.mouse.wheel(0, 5000);
      return { rows: await page.getByTestId('transaction').count(), ...(await measureMemory(page)) };
    }
    const [after400, after2000] = [await scrollDownTo(1600 * 4.85), await scrollDownTo(5)];
    console.info(JSON.stringify({ after400, after2000 }));
    assert.ok(after2000.rows < 150 && after2000.megabytes < after400.megabytes + 5);
  },
  { languages: ['en'] },
);

journey(
  "a patient sees no amount in dinars until today's rate is known",
  async ({ openPhone }) => {
    const RATE = /conversion\/rate/;
    const phone = await openPhone({ as: yousef });
    const withoutRate: WalletTransaction = { transactionType: 136, amount: 10, status: 1 };
    await phone.page.route(HISTORY, (route) => route.fulfill({ json: [withoutRate] }));
    await phone.page.route(RATE, connectionLost);
    await phone.page.reload();
    await phone.tab('Screen:more').click();
    await phone.open('Wallet History');
    await phone.see('Generic:error');
    await phone.page.unroute(RATE);
    await phone.press('Generic:refresh');
    await phone.text('48.5 LYD').waitFor();
  },
  { languages: ['en'] },
);

for (const [country, language, fee] of [
  ['LY', 'ar', 10],
  ['TN', 'en', 11],
] as const) {
  journey(
    `a patient in ${country} pays an open fee from either balance, and from both`,
    async ({ openPhone, api }) => {
      /** Books a visit for $10, to be paid later. */
      async function openFeeOf(account: Account) {
        await api(account, 'PUT', `/api/user/updateCountryLocated/${country}`);
        const span = [4, 6]
          .map((days) => encodeURIComponent(toServerTime(Date.now() + days * DAY)))
          .join('/');
        const slots = `/api/availability/public/patient/view/${doctors.for10}/${span}`;
        const [slot] = await api<PatientAvailabilitySlot[]>(account, 'GET', slots);
        const later = '/api/appointment/patient/add/v1?isPublic=false&appointmentPayingMethod=3';
        const body = bookingBody(doctors.for10, slot!.availabilityId);
        return (await api<AppointmentDTO>(account, 'POST', later, body)).appointmentId;
      }

      for (const [account, button, left] of [
        [patient, 'payNow', [120 - fee, 15]],
        [patient, 'payNowPromo', [120 - fee, 15 - fee]],
        [yousef, 'payNow', [12 - fee, 0]],
      ] as const) {
        const appointmentId = await openFeeOf(account);
        let dinarsPerDollar = 4;
        const phone = await openPhone({
          as: account,
          width: 360,
          height: 640,
          before: (page) =>
            page.route(/conversion\/rate/, (route) => route.fulfill({ json: dinarsPerDollar })),
        });
        const wallet = new WalletPage(phone, api, account);
        await phone.open('AppointmentDetailsPatientMoreStack', { appointmentId });
        const priceIn = (dinars: string) => (country === 'LY' ? wallet.dinars(dinars) : '$11.0');
        await phone.text(priceIn('40.0')).waitFor();
        // The amount to pay is converted at today's rate, not at that of the booking nor at that of the app's start.
        dinarsPerDollar = 5;
        await phone.press('AppointmentDetails:payFee');
        await phone.page.getByRole('dialog').getByText(priceIn('50.0'), { exact: true }).waitFor();
        await phone.screenshot(`pay-fee-${account === yousef ? 'both' : 'either'}`);
        await phone.press(`AppointmentWizard:${button}`);
        await phone.gone('Wallet:availableBalance');
        await phone.gone('AppointmentDetails:payFee');
        await wallet.assertBalances(left[0], left[1]);
      }
    },
    { country, languages: [language] },
  );
}
