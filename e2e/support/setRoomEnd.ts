import type { Phone } from './Phone';

/** In the form of a new room: two hours from now, also when that is beyond midnight. */
export async function setRoomEnd(doctor: Phone) {
  await doctor.button(new RegExp(`^${doctor.t('Calendar:endTime')}`)).click();
  const hour = doctor.page.getByTestId('dateTimePicker').locator('select').first();
  await hour.selectOption(String((Number(await hour.inputValue()) + 2) % 24));
  await doctor.press('Doctors:done');
}
