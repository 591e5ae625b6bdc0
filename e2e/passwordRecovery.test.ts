/*
 * Resets a forgotten password from the login page: number, code from a text message, new password.
 * The first journey fills in the fields and finally signs in with the new password. The second
 * types blindly into whatever has the focus, so it passes only if every step and every error puts
 * the focus in the right place. Each mistake is then corrected by typing on, not by starting
 * again.
 */
import assert from 'node:assert/strict';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { underEachFault } from './support/underEachFault';

/**
 * Users type the local form, so +21892… becomes 092….
 */
const NUMBER = demoAccounts.patient.phone.replace('+218', '0');
const NEW_PASSWORD = 'a new password';

/**
 * Returns the number field inside the sheet. The login page beneath has a field with the same
 * label, so the search is limited to the dialog.
 */
async function openSheet(phone: Phone) {
  await phone.press('loginScreen:forgetPassword');
  const sheet = phone.page.getByRole('dialog', { name: phone.t('loginScreen:forgetPassword') });
  return sheet.getByRole('textbox', { name: phone.t('settingsScreen:mobileNumber') });
}

journey('a user who forgot the password sets a new one and signs in with it', async ({ openPhone }) => {
  const phone = await openPhone();
  await phone.open('Login');
  let number = await openSheet(phone);
  await number.fill('919999999');
  await phone.press('forgotPassword:sendCode');
  await phone.see('loginScreen:notExist');
  await phone.screenshot('recovery-unknown-number');

  await number.fill(NUMBER);
  await phone.press('forgotPassword:sendCode');
  await phone.see('forgotPassword:sixDigits');
  await phone.press('notificationsScr:close');
  // Closing the sheet discards its progress: it opens at the first step again, with an empty
  // number.
  number = await openSheet(phone);
  assert.equal(await number.inputValue(), '');

  await number.fill(NUMBER);
  await phone.press('forgotPassword:sendCode');
  const code = phone.field(phone.t('registerScreen:sixDigits'));
  // Filling the first box with all six digits spreads them over the boxes.
  await code.fill('654321');
  await phone.press('forgotPassword:verifyCode');
  await phone.see('OnboardingWizard:invalidCode');
  await phone.screenshot('recovery-wrong-code');
  const [first, last] = [code, phone.field(`${phone.t('enterCode:digit')} 6`)];
  // This must hold in Arabic too, where the rest of the page runs from right to left.
  assert.ok((await first.boundingBox())!.x < (await last.boundingBox())!.x, 'the code reads left to right');

  await code.fill(SMS_CODE);
  await phone.press('forgotPassword:verifyCode');
  await phone.field(phone.t('resetPasswordScr:newPassword')).fill(NEW_PASSWORD);
  await phone.field(phone.t('resetPasswordScr:confirmPassword')).fill('something else');
  await phone.press('forgotPassword:resetPassword');
  await phone.see('changePassword:passMustMatch');
  await checkPage(phone, 'recovery-new-password');
  await phone.field(phone.t('resetPasswordScr:confirmPassword')).fill(NEW_PASSWORD);
  await phone.press('forgotPassword:resetPassword');
  await phone.see('forgotPassword:passwordUpdated');
  // The login fields can be used once the sheet is gone.
  await phone.page.getByRole('dialog').waitFor({ state: 'hidden' });

  await phone.field(phone.t('settingsScreen:mobileNumber')).fill(NUMBER);
  await phone.field(phone.t('loginScreen:enterPassword')).fill(NEW_PASSWORD);
  await phone.press('loginScreen:login');
  await phone.tab('Screen:home').waitFor();
});

journey(
  'a user sets a new password by keyboard alone, after mistakes and failures at every step',
  async ({ openPhone }) => {
    const phone = await openPhone();
    const { keyboard } = phone.page;
    const enter = () => keyboard.press('Enter');
    await phone.open('Login');
    await (await openSheet(phone)).focus();

    await enter();
    await phone.see('OnboardingWizard:required');
    // Five digits are too few for a number. Typing clears the first error, and the rest typed
    // below completes the same field, so the focus must not have moved.
    await keyboard.type(NUMBER.slice(0, 5));
    await phone.gone('OnboardingWizard:required');
    await enter();
    await phone.see('OnboardingWizard:invalidPhone');
    await keyboard.type(NUMBER.slice(5));
    await underEachFault(phone, /user\/validate/, enter);
    await enter();

    // Keys typed before this step is up would still go to the number field.
    await phone.field(phone.t('registerScreen:sixDigits')).waitFor();
    await keyboard.type('12345');
    await enter();
    // The page shows the same words as a plain hint, so we look for them in an alert.
    await phone.page.getByRole('alert').getByText(phone.t('forgotPassword:sixDigits')).waitFor();
    // Completes 123450, a full but wrong code. After Backspace, '56' turns it into 123456.
    await keyboard.type('0');
    await enter();
    await phone.see('OnboardingWizard:invalidCode');
    // Backspace clears the last box and steps back to the fifth. The same digit, typed again, must lead on.
    await keyboard.press('Backspace');
    await keyboard.type('56');
    // Fails one request, so the next Enter sends the same code again and gets through.
    await phone.page.route(/phone\/confirm/, (route) => route.abort(), { times: 1 });
    await enter();
    // We look for the message under the boxes: the first step's toast may still show, with the same words.
    await phone.page
      .locator('[role=alert]:not([data-testid=toast] *)')
      .getByText(phone.t('Generic:error'))
      .waitFor();
    await enter();

    await phone.field(phone.t('resetPasswordScr:newPassword')).waitFor();
    // Enter leads from the first field to the second, and there submits. Five characters are below
    // the minimum of 8.
    for (const start of ['short', 'short']) {
      await keyboard.type(start);
      await enter();
    }
    await phone.see('changePassword:enter8To20Ch');
    // The focus is back in the first field with its text kept, so both fields end up as 'short no
    // more', 13 characters long.
    await keyboard.type(' no more');
    await enter();
    await keyboard.type(' no more');
    await underEachFault(phone, /reset_password\/finish/, enter, 'forgotPassword:error');
    await enter();
    await phone.see('forgotPassword:passwordUpdated');
  },
  { languages: ['en'] },
);
