import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { RouteName } from '@/foundation/routes';
import type { Phone } from './Phone';
import { pickDay } from './pickDay';

const folder = mkdtempSync(join(tmpdir(), 'vireta-files-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

/** Writes a new file and gives its path. The browser takes a large file quickly only by its path. */
export function fileNamed(name: string, content: string | Buffer = `All about ${name}`) {
  const path = join(mkdtempSync(join(folder, 'file-')), name);
  writeFileSync(path, content);
  return path;
}

/** The form of a health record on a patient's phone. */
export class RecordForm {
  constructor(private readonly phone: Phone) {}

  async openFrom(list: RouteName) {
    await this.phone.open('More', { screen: list, initial: false });
    await this.phone.press('AppointmentDetails:add');
  }

  type = (label: TranslationKey, text: string) => this.phone.field(this.phone.t(label)).fill(text);

  tick = (label: TranslationKey) =>
    this.phone.page.getByRole('checkbox', { name: this.phone.t(label) }).click();

  /** The button of a picker or a date, whatever value it shows. */
  box = (label: TranslationKey) =>
    this.phone.button(new RegExp(`^${this.phone.t(label).replace(/[()]/g, '\\$&')}(,|$)`));

  async choose(label: TranslationKey, option: string) {
    await this.box(label).click();
    await this.phone.page.getByRole('dialog').getByText(option, { exact: true }).click();
  }

  async setDay(label: TranslationKey, day: string) {
    await this.box(label).click();
    await pickDay(this.phone, day);
    await this.phone.press('Doctors:done');
  }

  async attach(...files: string[]) {
    const chooser = this.phone.page.waitForEvent('filechooser');
    await this.phone.press('healthRecords:attachFile');
    await (await chooser).setFiles(files);
    await this.button('Generic:viewFile', basename(files.at(-1)!)).waitFor();
  }

  /** A button that names the file or the card that it is about. */
  button = (action: TranslationKey, name: string) => this.phone.button(`${this.phone.t(action)} ${name}`);

  save = () => this.phone.press('healthRecords:save');
}
