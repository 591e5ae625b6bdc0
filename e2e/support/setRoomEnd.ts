import type { Phone } from './Phone';

/** A time zone in which the day is far from over, since a room must end on the day on which it is opened. */
export const timeZoneEarlyInTheDay = () =>
  new Date().getUTCHours() < 18 ? 'Africa/Tripoli' : 'America/New_York';

/** Sets the end of a new room, in its form, to two hours from now. */
export async function setRoomEnd(doctor: Phone) {
  await doctor.button(new RegExp(`^${doctor.t('Calendar:endTime')}`)).click();
  const hour = doctor.page.getByTestId('dateTimePicker').locator('select').first();
  await hour.selectOption(String(Number(await hour.inputValue()) + 2));
  await doctor.press('Doctors:done');
}
