import type { Phone } from './Phone';

/** Waits until the waiting room gives the patient this place in the line. */
export const place = ({ text, t }: Phone, number: number) =>
  text(
    new RegExp(`^${t('AppointmentsScreen:youAre')}\\s+${number}\\s+${t('AppointmentsScreen:intheline')}$`),
  ).waitFor();
