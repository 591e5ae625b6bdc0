import dayjs, { type Dayjs } from 'dayjs';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { Phone } from './Phone';
import { pickDay } from './pickDay';

/** The doctor's calendar, and the form for new hours. */
export class CalendarPages {
  constructor(private readonly phone: Phone) {}

  async open(tile: 'Calendar:calendar' | 'Calendar:availability' = 'Calendar:calendar') {
    await this.phone.open('Home', { screen: 'Calendar', params: { screen: 'CalendarNavigator' } });
    await this.phone.onRoute('CalendarNavigator');
    await this.phone.press(tile);
  }

  /** A field that opens a list or a picker. */
  field = (label: TranslationKey) => this.phone.button(new RegExp(`^${this.phone.t(label)}, `));

  async choose(label: TranslationKey, name: string) {
    await this.field(label).click();
    await this.phone.page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  }

  async chooseDay(day: Dayjs) {
    await this.field('Availabilities:date').click();
    await pickDay(this.phone, day.format('DD-MM-YYYY'));
    await this.phone.press('Doctors:done');
  }

  async chooseTime(label: TranslationKey, hour: number, minute = 0) {
    await this.field(label).click();
    const lists = this.phone.page.getByTestId('dateTimePicker').getByRole('combobox');
    await lists.nth(0).selectOption({ value: String(hour) });
    await lists.nth(1).selectOption({ value: String(minute) });
    await this.phone.press('Doctors:done');
  }

  /** The bar of an entry in the month's list, by its start as in "07:30". */
  entry = (status: TranslationKey, start: string) =>
    this.phone.button(new RegExp(`^${this.phone.t(status)} ${start} `));
}

export const nowInLibya = () => dayjs(new Date().toLocaleString('sv', { timeZone: 'Africa/Tripoli' }));
