import type { Phone } from './Phone';

/** Chooses an option in one of a form's pickers. We find the picker by its place, since two can have the same label. */
export async function choosePicker({ page }: Phone, place: number, name: string) {
  await page.locator('[role=button][aria-expanded]').filter({ visible: true }).nth(place).click();
  await page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}
