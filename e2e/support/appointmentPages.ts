/** What the appointment pages of both roles show. */
import type { Page } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { Phone } from './Phone';

export const cards = ({ page }: Phone) => page.getByRole('listitem').filter({ visible: true });

export async function openLists(phone: Phone) {
  await phone.open('Appointments');
  await cards(phone).first().waitFor();
}

/** Waits until the row or the section of that label holds the value. */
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

/** As a push would, from whichever page. It is read afresh. */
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

/** For a phone over whose pages no push is to pop up. */
export const withoutPushes = (page: Page) => page.routeWebSocket(/\/dev\/push/, () => {});
