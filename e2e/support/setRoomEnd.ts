import type { Phone } from './Phone';

/** A room ends on the day on which it is opened. So late in the evening its doctor is further west. */
export const whereTheDayIsYoung = () =>
  new Date().getUTCHours() < 18 ? 'Africa/Tripoli' : 'America/New_York';

/** In the form of a new room: two hours from now. */
export async function setRoomEnd(doctor: Phone) {
  await doctor.button(new RegExp(`^${doctor.t('Calendar:endTime')}`)).click();
  const hour = doctor.page.getByTestId('dateTimePicker').locator('select').first();
  await hour.selectOption(String(Number(await hour.inputValue()) + 2));
  await doctor.press('Doctors:done');
}
