import type { Account } from './journey';
import type { Phone } from './Phone';

/** Goes from the landing page to the login page, fills it in and presses Login. */
export async function signIn(phone: Phone, account: Account) {
  await phone.press('loginScreen:login');
  await phone.see('loginScreen:gladBack');
  await phone.field(phone.t('settingsScreen:mobileNumber')).fill(account.phone.replace('+218', '0'));
  await phone.field(phone.t('loginScreen:enterPassword')).fill(account.password);
  await phone.press('loginScreen:login');
}

/** Signs a patient or a doctor out, and waits for the landing page. */
export async function signOut(phone: Phone) {
  await phone.tab('Screen:more').click();
  await phone.press('Menu:logout');
  await phone.see('landingScreen:caringForYou');
}

/** Waits for the tabs, and returns the profile that the sign-in has stored on the phone. */
export async function signedInProfile(phone: Phone) {
  await phone.tab('Screen:home').waitFor();
  return JSON.parse((await phone.stored()).profile!);
}
