import { mkdirSync } from 'node:fs';
import type { Locator, Page } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { RouteName } from '@/foundation/routes';
import type { LangKey } from '@/records';
import { textsIn } from './texts';

/** One phone: the app in a browser page, where tests find things by what a person sees. */
export class Phone {
  constructor(
    readonly page: Page,
    /** Set it anew when the journey switches the language. */
    public language: LangKey,
  ) {}

  t = (key: TranslationKey) => textsIn(this.language)(key);

  /** Pages below the top one stay in the document, so we look only among what is visible. */
  text = (text: string | RegExp) => shown(this.page.getByText(text, { exact: true }));
  button = (name: string | RegExp) => shown(this.page.getByRole('button', { name, exact: true }));
  field = (name: string | RegExp) => shown(this.page.getByRole('textbox', { name, exact: true }));
  tab = (key: TranslationKey) => shown(this.page.getByRole('tab', { name: this.t(key), exact: true }));

  see = (key: TranslationKey) => this.text(this.t(key)).waitFor();
  gone = (key: TranslationKey) => this.text(this.t(key)).waitFor({ state: 'hidden' });
  press = (key: TranslationKey) => this.button(this.t(key)).click();
  /** The button that joins a video call. Where several visits are listed, it also says with whom. */
  joinButton = () => this.button(new RegExp(`^${this.t('appointmentCard:joinCall')}`));

  /** A short cut to a route, for journeys that are about what comes after it. */
  open = (name: RouteName, params?: object) =>
    this.page.evaluate(`vireta.navigation.navigate(${JSON.stringify(name)}, ${JSON.stringify(params)})`);

  onRoute = (name: RouteName) =>
    this.page.waitForFunction(
      `globalThis.vireta?.navigation.getCurrentRoute()?.name === ${JSON.stringify(name)}`,
    );

  /** What the app keeps on this phone, the secure storage included, by key. */
  async stored(): Promise<Record<string, string>> {
    const entries = await this.page.evaluate<[string, string][]>('Object.entries(localStorage)');
    return Object.fromEntries(
      entries.filter(([key]) => /:(app|secure):/.test(key)).map(([key, value]) => [key.split(':')[2], value]),
    );
  }

  /** Saves a screenshot, if SCREENSHOTS names a folder. */
  async screenshot(name: string) {
    const folder = process.env.SCREENSHOTS;
    if (!folder) return;
    mkdirSync(folder, { recursive: true });
    await this.page.waitForTimeout(500);
    await this.page.screenshot({ path: `${folder}/${name}-${this.language}.png` });
  }
}

const shown = (locator: Locator) => locator.filter({ visible: true }).first();
