/** What the appointment pages of both roles show. */
import type { Page } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { Phone } from './Phone';

export const cards = ({ page }: Phone) => page.getByRole('listitem').filter({ visible: true });

export async function openLists(phone: Phone) {
  await phone.open('Appointments');
  await cards(phone).first().waitFor();
}

/** Waits until the row or the section with this label holds the value. */
export const fact = (phone: Phone, label: TranslationKey, value: string | RegExp) =>
  phone.page
    .getByRole('group', { name: phone.t(label), exact: true })
    .getByText(value)
    .filter({ visible: true })
    .waitFor();

/** Presses a button of the first card with this name. */
export async function pressOnCard(phone: Phone, name: string, button: TranslationKey) {
  const card = cards(phone).filter({ hasText: name }).first();
  const header = card.getByRole('button').first();
  if ((await header.getAttribute('aria-expanded')) !== 'true') await header.click();
  await card.getByRole('button', { name: phone.t(button) }).click();
}

/** Opens an appointment as a notification would, from whichever page is open. The app reads it afresh. */
export async function openDetails(phone: Phone, appointmentId: number) {
  await phone.open('Profile');
  await phone.onRoute('Profile');
  await phone.open('Appointments', {
    screen: 'AppointmentDetails',
    params: { appointmentId },
    initial: false,
  });
  await fact(phone, 'AppointmentDetails:appointmentId', String(appointmentId));
}

/** Keeps push notifications from popping up over a phone's pages. Pass it as `before`. */
export const withoutPushes = (page: Page) => page.routeWebSocket(/\/dev\/push/, () => {});
