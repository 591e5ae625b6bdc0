import type { Phone } from './Phone';

/** Opens the form's pickers by their place: two of them can have the same label. */
export async function choosePicker({ page }: Phone, place: number, name: string) {
  await page.locator('[role=button][aria-expanded]').filter({ visible: true }).nth(place).click();
  await page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}
