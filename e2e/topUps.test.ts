/*
 * Plays patients who add credit by voucher, invoice, payment page or card, and checks that the
 * balance grows by the right sum even when a request or its answer gets lost. The steps go through
 * the phone's pages, while routes on the page lose, hold or fake single answers, and direct calls
 * to the server stand for a late request or another phone. Balances add up within a journey, so
 * the number expected at one step rests on all top-ups before it. A route has to be in place
 * before the press that sends the request it is meant for.
 */
import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { CardToken } from '@/records';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { changeFees } from './support/changeFees';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey, type JourneyTools } from './support/journey';
import { connectionLost, loseAnswer, serverDown } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { signIn, signOut } from './support/signInSteps';
import { WalletPage } from './support/WalletPage';
import { doctors, toursSeen, Wizard, yousef } from './support/Wizard';

/**
 * Matches the requests for the payment history. Journeys make these fail or hang when the app must
 * not learn from the history what became of a payment.
 */
const HISTORY = /payment\/patient\/history/;
const CARD = { number: '4242 4242 4242 4242', expiry: '05/99', cvc: '123' };
/**
 * Literal words for both languages, picked by the journey's language, where most other toasts are
 * looked up with the phone's own translations.
 */
const WRONG_CODE = { en: 'You have entered an Invalid OTP', ar: 'لقد قمت بإدخال رمز التأكيد غير صالح' };

/** Opens the wallet of Yousef, who starts with $8 and $4 of promotional credit. */
async function inWallet({ openPhone, api }: JourneyTools) {
  const phone = await openPhone({ as: yousef, stored: toursSeen });
  const wallet = new WalletPage(phone, api, yousef);
  await wallet.open();
  return { phone, wallet };
}

/**
 * Both clicks run in one script inside the page, so no timer, promise or answer of the app can
 * come between them. Two separate presses would give the app time to lock the button, and would
 * not show whether a fast second tap pays twice.
 */
const pressTwice = (phone: Phone, key: TranslationKey) =>
  phone.button(phone.t(key)).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });

/** Waits for the toast and closes it, so that a later one with the same words is not mistaken for it. */
async function told(phone: Phone, text: string) {
  await phone.page.getByTestId('toast').getByText(text).waitFor();
  await phone.page.getByTestId('toast').getByRole('button').click();
}

journey('a patient sees bad iCash vouchers refused, and a good one counts once', async (tools) => {
  const { phone, wallet } = await inWallet(tools);
  await phone.press('Wallet:addCredit');
  await checkPage(phone, 'charge-sheet');
  await phone.press('Wallet:iCash');
  const voucher = wallet.field('Wallet:voucher');

  // Thirteen digits, one too few. The form itself complains here, whereas the fourteen-digit
  // numbers below are refused with a toast.
  await voucher.fill('5000000000001');
  await wallet.topUp();
  await phone.see('Wallet:14digitCode');
  for (const refused of ['20000000000001', '70000000000001', '99999999999999']) {
    await voucher.fill(refused);
    await wallet.topUp();
    await told(phone, phone.t('Generic:error'));
    // A refusal must leave the number in the field, so that the patient can correct it instead of
    // typing it all again.
    assert.equal(await voucher.inputValue(), refused);
  }

  // Arabic-Indic digits and a trailing space must be accepted just like a plainly typed number.
  await voucher.fill('٥٠٠٠٠٠٠٠٠٠٠٠٠١ ');
  await loseAnswer(phone, /iCash\/deposit/);
  await pressTwice(phone, 'Wallet:topUp');
  await told(phone, phone.t('Wallet:outcomeUnknown'));
  // Asking for a new top-up while the outcome is unknown brings up a warning first. The journey
  // cancels it, so the same voucher is still there to be sent again.
  await phone.press('Wallet:newTopUp');
  await phone.see('Wallet:voucherForgotten');
  await checkPage(phone, 'voucher-unknown');
  await phone.press('Alert:cancel');
  await phone.press('Wallet:sendAgain');
  await phone.see('Wallet:addedByEarlierTry');
  await wallet.shows('Wallet:myBalance', wallet.dinars('89.0'));
  // Keeps the number before the first space and puts LYD behind it, because the row in the history
  // has to show that text whatever currency word the balance uses.
  await phone.page
    .getByTestId('transaction')
    .first()
    .getByText(wallet.dinars('50.0').replace(/ .*/, ' LYD'))
    .waitFor();
  // The voucher of 50 dinars adds 10.3, so 8 + 10.3 = 18.3. Two clicks and a repeated request
  // would give more if one of them counted again. The 4 of promotional credit stays as it was.
  await wallet.assertBalances(18.3, 4);
});

journey('a patient tops up by Sadad, sees the total, and pays the invoice once', async (tools) => {
  const { phone, wallet } = await inWallet(tools);
  const next = () => phone.press('Wallet:next');
  await wallet.addCreditBy('sadad');
  await wallet.field('settingsScreen:mobileNumber').fill('0910000003');
  // A two-digit year and an amount of zero are entered together, since both complaints have to
  // appear after a single press.
  await wallet.field('Wallet:birthYear').fill('78');
  await wallet.field('Wallet:amount').fill('0');
  await next();
  await phone.see('Wallet:invalidBirthYear');
  await phone.see('Wallet:enterPositiveInt');
  await checkPage(phone, 'sadad-errors');

  await wallet.field('Wallet:amount').fill('97');
  await wallet.field('Wallet:birthYear').fill('1999');
  await next();
  await told(phone, 'Invalid mobile number or birth-year!');
  // Reckoned from today, so that the customer's age stays about the same in whatever year the test
  // runs.
  await wallet.field('Wallet:birthYear').fill(String(new Date().getFullYear() - 40));
  // An answer that has a total but no transaction. The app must refuse it and stay on the form, so
  // that the next press, which reaches the server again, can go on to the code.
  const withoutTransaction = { invoiceNo: '1', result: { total: 98 } };
  await phone.page.route(/validateCustomer/, (route) => route.fulfill({ json: withoutTransaction }), {
    times: 1,
  });
  await next();
  await told(phone, tools.language === 'en' ? 'Request could not be processed' : 'لا يمكن معالجة الطلب');
  await next();
  // The patient entered 97 but is shown 98 before he pays. The balance still grows by what 97 is
  // worth, as the end of the journey shows.
  await wallet.shows('AppointmentsScreen:Total', wallet.dinars('98'));
  await checkPage(phone, 'sadad-code');

  await wallet.field('Wallet:otp').fill('000000');
  await wallet.topUp();
  await told(phone, WRONG_CODE[tools.language]);
  await phone.press('registerScreen:resendCode');
  await phone.see('Wallet:sendOtpSuccess');
  // The code typed before is out of date once a new one is sent, so the field must be empty again.
  assert.equal(await wallet.field('Wallet:otp').inputValue(), '');

  await wallet.field('Wallet:otp').fill(SMS_CODE);
  // The answer is lost here too, but success is expected without sending again. One invoice makes
  // 8 + 20 = 28, and a second payment from the double press would make 48.
  await loseAnswer(phone, /payInvoice/);
  await pressTwice(phone, 'Wallet:topUp');
  await phone.see('Generic:success');
  await phone.gone('Wallet:topUp');
  await phone.screenshot('sadad-paid');
  await wallet.assertBalances(28, 4);
});

journey('a patient tops up by Miza and Tadawul, whose pages no button opens', async (tools) => {
  const { phone, wallet } = await inWallet(tools);
  const inLanguage = (en: string, ar: string) => (tools.language === 'en' ? en : ar);
  await phone.open('AddCreditMiza');
  await phone.press('Wallet:sendOtp');
  await phone.see('OnboardingWizard:required');
  // The order matters: the last voucher is the accepted one, and the codes and amounts tried below
  // need the message that it sends.
  for (const [voucher, answer] of [
    ['1', inLanguage('Invalid Voucher Number', 'رقم قسيمة غير صالح')],
    ['400001', inLanguage('Voucher is Inactive', 'غير مفعلة')],
    ['100001', phone.t('Wallet:sendOtpSuccess')],
  ] as const) {
    await wallet.field('Wallet:voucher').fill(voucher);
    await phone.press('Wallet:sendOtp');
    await told(phone, answer);
  }
  // The first two rows fail for one reason each, a wrong code and then an amount above what the
  // voucher holds. The last row pays, which brings the balance from 8 to 28.
  for (const [code, amount, answer] of [
    ['000000', '97', WRONG_CODE[tools.language]],
    [SMS_CODE, '101', inLanguage('Insufficient balance', 'رصيد غير كافي')],
    [SMS_CODE, '97', phone.t('Wallet:addCreditSuccess')],
  ] as const) {
    await wallet.field('Wallet:otp').fill(code);
    await wallet.field('Wallet:amount').fill(amount);
    await wallet.topUp();
    await told(phone, answer);
  }
  await wallet.shows('Wallet:myBalance', wallet.dinars('136.0'));

  await phone.open('AddCreditTadawul');
  await wallet.field('settingsScreen:mobileNumber').fill('0910000003');
  // The plus and the ampersand are there to test the encoding of the address. Sent as they are,
  // the plus would be read as a space and the ampersand would end the value.
  await wallet.field('loginScreen:enterEmail').fill('yousef+a&b@example.com');
  await wallet.field('Wallet:amount').fill('97');
  // An empty answer names no page to open, so the app has to report an error. The route serves one
  // request, and the next press gets the real answer.
  await phone.page.route(/tadawul\/validate/, (route) => route.fulfill({ json: {} }), { times: 1 });
  await wallet.topUp();
  await told(phone, phone.t('OnboardingWizard:somethingWentWrong'));
  // Both waits start before the press, because the new page and the request could otherwise come
  // before anybody listens for them.
  const [gateway, request] = await Promise.all([
    phone.page.context().waitForEvent('page'),
    phone.page.waitForRequest(/tadawul\/validate/),
    wallet.topUp(),
  ]);
  // Reading the parameters decodes them, so this compares what the server understands. The number
  // 0910000003 has to arrive with the country code in place of its leading zero.
  assert.deepEqual(
    [...new URL(request.url()).searchParams.values()],
    ['97', 'yousef+a&b@example.com', '+218910000003'],
  );
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await gateway.getByText('Paid.').waitFor();
  await gateway.close();
  // The payment was made in another page, so the patient goes back to the wallet to see it. The
  // balance has then grown from 28 to 48.
  await phone.press('Generic:goBack');
  await wallet.shows('Wallet:myBalance', wallet.dinars('233.0'));
  await wallet.assertBalances(48, 4);
});

journey(
  'a patient outside Libya tops up by card only, and is told why one is declined',
  async (tools) => {
    const { phone, wallet } = await inWallet(tools);
    const pay = () => phone.press('AppointmentWizard:payNow');
    // Outside Libya the wallet shows dollars, and this sum includes the promotional credit: 8 + 4
    // = 12.
    await wallet.shows('Wallet:wallet', '$12.0');
    await phone.press('Wallet:addCredit');
    await phone.see('Wallet:creditCard');
    // Counting does not wait, so it would also give zero before the sheet is open. Seeing the
    // card's button first rules that out.
    assert.equal(await phone.button(phone.t('Wallet:iCash')).count(), 0);
    await phone.press('notificationsScr:close');

    // The position in these two lists becomes the last digit of the card number: transactionDenied
    // is tried with 4242424242428000 and stripeExpired with 4242424242428004. Another order would
    // expect the wrong message for a card.
    const declines = ['transactionDenied', 'stripeInSufficient', 'stripeLost', 'stripeStolen'] as const;
    const more = ['stripeExpired', 'stripeIncorrect', 'processError', 'incorrectCard'] as const;
    for (const [last, decline] of [...declines, ...more].entries()) {
      await wallet.addCreditBy('creditCard');
      await wallet.chip('25 $').click();
      await wallet.typeCard(`424242424242800${last}`);
      await pay();
      await phone.see(`Wallet:${decline}`);
      await phone.press('AppointmentDetails:ok');
      await phone.onRoute('Wallet');
    }

    await wallet.addCreditBy('creditCard');
    await wallet.chip('100 $').click();
    // Choosing another amount must drop the 100 chosen before. Otherwise the payment would not be
    // stopped for want of an amount.
    await wallet.chip(phone.t('healthRecords:other')).click();
    await pay();
    await phone.see('Wallet:enterAmount');
    await phone.see('Wallet:creditDetails');
    await checkPage(phone, 'card-errors');
    await wallet.typeCard();
    await wallet.field('Wallet:amount').fill('10.5');
    // A status that the app has no words for. The patient must get the general error and not the
    // server's own message.
    const unknownCode = { status: 400, json: { error: 'invalid', message: 'SQL', status: 8010 } };
    await phone.page.route(/payment\/charge/, (route) => route.fulfill(unknownCode), { times: 1 });
    await pay();
    await told(phone, phone.t('Generic:error'));

    // The form is still filled in after the error, so paying again needs no typing. The double
    // press adds 10.5 once, which makes 18.5.
    await pressTwice(phone, 'AppointmentWizard:payNow');
    await phone.see('Wallet:addCreditSuccess');
    await wallet.shows('Wallet:myBalance', '$18.5');
    await wallet.assertBalances(18.5, 4);
  },
  { country: 'TN' },
);

journey(
  'a patient whose card charge gets no answer is charged once, unless he asks for a new one',
  async (tools) => {
    const { phone, wallet } = await inWallet(tools);
    const CHARGE = /payment\/charge/;
    async function pay25() {
      await wallet.chip('25 $').click();
      await wallet.typeCard();
      await phone.press('AppointmentWizard:payNow');
    }
    /** Pays by card, and loses the request on its way. Gives the charge that the server has never got. */
    async function loseCharge() {
      await wallet.addCreditBy('creditCard');
      await phone.page.route(CHARGE, connectionLost, { times: 1 });
      const [charge] = await Promise.all([phone.page.waitForRequest(CHARGE), pay25()]);
      await told(phone, phone.t('Wallet:outcomeUnknown'));
      return charge.postDataJSON() as object;
    }
    async function startAnew() {
      await phone.page.reload();
      await wallet.open();
      await wallet.addCreditBy('creditCard');
      // The amount of the unsettled charge must be back after the restart, since sending again has
      // to repeat the same payment.
      await wallet.shows('Wallet:amount', '25 $');
    }
    // Goes straight to the server as Yousef, without the phone. It serves for the delayed charge
    // as well as for one made on another phone.
    const charge = (body: object) => tools.api(yousef, 'POST', '/api/payment/charge', body);

    // The patient leaves while the card is still being read. He has paid nothing, and starts again.
    await wallet.addCreditBy('creditCard');
    const slowCard = await holdNext(phone.page, /card\/token/);
    await pay25();
    const reading = await slowCard.request;
    await phone.press('Generic:goBack');
    await phone.onRoute('Wallet');
    // The card's token arrives after the patient has left the page, and no charge may follow from
    // it. The next balance would otherwise be 25 too high.
    await reading.continue();

    // The charge reaches the server only after the app was started anew.
    const late = await loseCharge();
    await startAnew();
    await checkPage(phone, 'top-up-unknown');
    // The server takes the delayed charge first, so sending again must find it and add nothing: 8
    // + 25 = 33.
    await charge(late);
    await phone.press('Wallet:sendAgain');
    await told(phone, phone.t('Wallet:addedByEarlierTry'));
    await phone.onRoute('Wallet');
    await wallet.assertBalances(33, 4);

    // This charge never reaches the server. The history, which would show that, first fails and then hangs.
    await loseCharge();
    await startAnew();
    await phone.page.route(HISTORY, serverDown);
    await phone.press('AppointmentWizard:checkAgain');
    await told(phone, phone.t('Wallet:outcomeUnknown'));
    // A handler that does nothing leaves the request open for good. The route added last is asked
    // first, so it takes the place of the failing one, and sending again must work without the
    // history.
    await phone.page.route(HISTORY, () => {});
    await phone.press('Wallet:sendAgain');
    await told(phone, phone.t('Wallet:addCreditSuccess'));
    await phone.onRoute('Wallet');
    await phone.page.unroute(HISTORY);
    await wallet.assertBalances(58, 4);

    // A top-up on another phone is not taken for the lost charge, and the patient asks for a new one.
    await loseCharge();
    const token = await tools.api<CardToken>(yousef, 'POST', '/dev/card/token', CARD);
    // Adds 50 to the 58 of before. Its amount differs from the lost 25, so the app must go on
    // calling the outcome unknown. The new charge then gives 58 + 50 + 25 = 133.
    await charge({ token: token.id, amount: 50 });
    await phone.press('AppointmentWizard:checkAgain');
    await told(phone, phone.t('Wallet:outcomeUnknown'));
    await phone.press('Wallet:newTopUp');
    await phone.see('Wallet:bothCharged');
    await phone.press('Alert:confirm');
    await phone.press('AppointmentWizard:payNow');
    await told(phone, phone.t('Wallet:addCreditSuccess'));
    await phone.onRoute('Wallet');
    await wallet.assertBalances(133, 4);

    // The app is killed while the server is at work, and somebody else uses the phone.
    await wallet.addCreditBy('creditCard');
    const held = await holdNext(phone.page, CHARGE);
    await pay25();
    // The server handles the charge and its answer comes back to the test, but it is not passed on
    // to the page. So the money is taken while the app knows nothing of it.
    await (await held.request).fetch();
    await phone.page.reload();
    // The unsettled charge must still be there for Yousef after another patient has signed in and
    // out on the same phone.
    for (const next of [demoAccounts.patient, yousef]) {
      await signOut(phone);
      await signIn(phone, next);
      await phone.tab('Screen:home').waitFor();
    }
    await wallet.open();
    await wallet.addCreditBy('creditCard');
    await phone.press('AppointmentWizard:checkAgain');
    await phone.see('Wallet:addedByEarlierTry');
    await wallet.shows('Wallet:myBalance', wallet.dinars('766.5'));
    await wallet.assertBalances(158, 4);
  },
  { languages: ['en'] },
);

journey(
  'a patient pays each provider once, though the answer is lost and the app is killed',
  async (tools) => {
    const { phone, wallet } = await inWallet(tools);
    async function fill(texts: Partial<Record<TranslationKey, string>>) {
      for (const [label, text] of Object.entries(texts))
        await wallet.field(label as TranslationKey).fill(text);
    }
    const providers = [
      {
        page: 'AddCreditiCash',
        payment: /iCash\/deposit/,
        worth: 10.3,
        // Each round takes a voucher of its own, ending in 1 and then 2, because one that is used
        // up could not show a second payment.
        enter: (nth: number) => fill({ 'Wallet:voucher': `5000000000000${nth}` }),
      },
      {
        page: 'AddCreditMiza',
        payment: /miza\/deposit/,
        worth: 20,
        async enter(nth: number) {
          await fill({ 'Wallet:voucher': `10000${nth}`, 'Wallet:amount': '97', 'Wallet:otp': SMS_CODE });
          await phone.press('Wallet:sendOtp');
          await told(phone, phone.t('Wallet:sendOtpSuccess'));
        },
      },
      {
        page: 'AddCreditSadad',
        payment: /payInvoice/,
        worth: 20,
        async enter() {
          await fill({
            'settingsScreen:mobileNumber': '0910000003',
            'Wallet:birthYear': '1990',
            'Wallet:amount': '97',
          });
          await phone.press('Wallet:next');
          await fill({ 'Wallet:otp': SMS_CODE });
        },
      },
    ] as const;

    let balance = 8;
    for (const { page, payment, worth, enter } of providers) {
      // In the first round the payment is lost on its way, in the second just its answer. Sending
      // again has to pay in the first and must not pay in the second.
      for (const [nth, reachesServer] of [false, true].entries()) {
        await phone.open(page);
        await enter(nth + 1);
        if (reachesServer) await loseAnswer(phone, payment);
        else await phone.page.route(payment, connectionLost, { times: 1 });
        // With the history down as well, the app cannot settle the matter by itself and has to
        // remember it across the restart.
        await phone.page.route(HISTORY, serverDown);
        await wallet.topUp();
        await told(phone, phone.t('Wallet:outcomeUnknown'));

        await phone.page.reload();
        await wallet.open();
        await phone.open(page);
        await phone.see('Wallet:outcomeUnknown');
        await phone.page.unroute(HISTORY);
        await phone.press('Wallet:sendAgain');
        await phone.onRoute('Wallet');
        // Both rounds add the worth once. For iCash the balance goes from 8 to 18.3 and then to
        // 28.6.
        balance += worth;
        // Adding decimals can leave a tiny binary remainder, which the rounding to two places
        // takes away before the comparison.
        await wallet.assertBalances(Number(balance.toFixed(2)), 4);
      }
    }
  },
  { languages: ['en'] },
);

journey(
  'a patient who tops up from the checkout can then pay for the booking that he had filled in',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: yousef, stored: toursSeen, width: 360, height: 640 });
    const [wizard, wallet] = [new Wizard(phone, api, yousef), new WalletPage(phone, api, yousef)];
    await wizard.open(doctors.for20);
    await wizard.fillIn('video', 'Short of credit');
    await phone.see('BookAppointment:insufficientBalance');
    await wizard.totalIs('97.0');

    // The doctor lowers the fee meanwhile. The patient must not top up for the old one.
    await changeFees(api, doctors.for20, 15);
    // Going back and proceeding again makes the checkout take the new fee, so the total falls from
    // 97 to 73.
    await wizard.back();
    await phone.press('Wallet:proceedToPayment');
    await wizard.totalIs('73.0');
    await checkPage(phone, 'checkout-add-credit');

    await phone.press('Menu:addCredit');
    await phone.press('Wallet:iCash');
    await wallet.field('Wallet:voucher').fill('50000000000001');
    await wallet.topUp();
    // No step leads back to the checkout, because the app has to return there by itself after the
    // top-up, with the booking still filled in.
    await wizard.pay();
    await wizard.booked();
    await wizard.theAppointment('Short of credit');
    // 8 + 10.3 from the voucher, less the lowered fee of 15, leaves 3.3.
    await wallet.assertBalances(3.3, 4);
  },
);
