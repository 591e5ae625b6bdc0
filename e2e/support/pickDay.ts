import type { Phone } from './Phone';

/** Sets the open date picker to a day "DD-MM-YYYY". Confirming it is left to the journey. */
export async function pickDay({ page }: Phone, day: string) {
  const [date, month, year] = day.split('-').map(Number);
  const lists = page.getByTestId('dateTimePicker').getByRole('combobox');
  await lists.nth(2).selectOption(String(year));
  await lists.nth(1).selectOption({ index: month! - 1 });
  await lists.nth(0).selectOption(String(date));
}
