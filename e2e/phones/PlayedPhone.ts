import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { RouteName } from '@/foundation/routes';
import type { LangKey } from '@/records';
import type { PhoneStorage } from '../support/storageFor';
import { textsIn } from '../support/texts';
import { App } from './App';
import { Locator, MOMENT_MS } from './Locator';
import { Device } from './native/Device';
import { labelOf, roleOf } from './native/View';
import type { Os } from './Os';
import { playSdks } from './sdks';

const NAVIGATION = 'src/navigation/navigationRef.ts';
const PATIENCE_MS = 20_000;
const GLANCE_MS = 100;

interface Options {
  os: Os;
  language: LangKey;
  backendUrl: string;
  storage: PhoneStorage;
  /** The bundle of a store build, whose modules have no names: it can be looked at, but not asked for its route. */
  release?: boolean;
}

/** The app on a simulated phone. Its methods are named like those of `Phone`, the app in a browser. */
export class PlayedPhone {
  /** Set it anew when the test switches the language. */
  language: LangKey;
  /** The text of each fault, with the route on which it first came up. */
  readonly faults = new Map<string, string>();
  readonly device: Device;
  readonly sdks: ReturnType<typeof playSdks>;
  readonly app: App;
  /** We keep the route, since a crash takes the navigators away and its report must still name one. */
  private lastRoute = 'the start';

  constructor({ os, language, backendUrl, storage, release = false }: Options) {
    this.language = language;
    this.device = new Device(os, backendUrl, (text) => this.noteFault(text));
    this.sdks = playSdks(this.device, storage);
    this.sdks.reactNative.direction.isRTL = storage.app.lang === 'ar';
    const answers = Object.assign({}, ...Object.values(this.sdks).map((sdk) => sdk.answers));
    this.app = new App(this.device, answers, release);
  }

  t = (key: TranslationKey) => textsIn(this.language)(key);

  role = (role: string, name?: string | RegExp) => new Locator(this, role, name);
  text = (text: string | RegExp) => new Locator(this, undefined, text);
  button = (name: string | RegExp) => this.role('button', name);
  field = (name?: string | RegExp) => this.role('textbox', name);
  tab = (key: TranslationKey) => this.role('tab', this.t(key));

  see = (key: TranslationKey) => this.text(this.t(key)).waitFor();
  gone = (key: TranslationKey) => this.until(`"${this.t(key)}" to go`, () => !this.text(this.t(key)).find());
  press = (key: TranslationKey) => this.button(this.t(key)).click();

  get navigation() {
    return this.app.require<{ navigationRef: NavigationContainerRef<ParamListBase> }>(NAVIGATION)
      .navigationRef;
  }

  /** A short cut to a route, for tests that are about what comes after it. */
  async open(name: RouteName, params?: object) {
    this.lastRoute = name;
    this.navigation.navigate<string>(name, params);
    await this.wait(MOMENT_MS);
  }

  route = () => (this.navigation.isReady() ? this.navigation.getCurrentRoute()?.name : undefined);
  onRoute = (name: RouteName) => this.until(`the route ${name}`, () => this.route() === name);

  /** The arguments of each call of a native method, such as "ShareModule.share". */
  callsOf = (method: string) =>
    this.app.calls.filter((call) => call.method === method).map(({ args }) => args);

  /** The words that the app has told the screen reader to say, the latest last. */
  announced = () =>
    this.app.calls
      .filter(({ method }) => /\.announceForAccessibility(WithOptions)?$/.test(method))
      .map(({ args }) => String(args[0]));

  /** The words that a screen reader says at each of its stops. */
  stops = () => this.device.screen.stops().map(labelOf);

  /** Lets the phone's time pass. That takes hardly any real time. */
  async wait(ms: number) {
    await this.device.clock.pass(ms);
    this.noteRoute();
  }

  /** Lets time pass until `find` gives something. */
  async until<Found>(what: string, find: () => Found | undefined | false) {
    for (let waited = 0; waited < PATIENCE_MS; waited += GLANCE_MS) {
      const found = find();
      if (found) return found;
      await this.wait(GLANCE_MS);
    }
    const shown = this.device.screen.shown().filter((view) => view.name === 'RCTText' || roleOf(view));
    const words = shown.map((view) => `${roleOf(view) ?? 'text'} "${labelOf(view).slice(0, 60)}"`);
    throw new Error(`Waited in vain for ${what}. The screen shows: ${words.join(', ')}`);
  }

  private noteFault(text: string) {
    if (this.faults.has(text)) return;
    this.faults.set(text, this.lastRoute);
    // A fault may come while a page is being drawn. Only afterwards is that page the current route.
    queueMicrotask(() => this.faults.set(text, this.noteRoute()));
  }

  private noteRoute() {
    if (this.app.bundle.hasRun.has(NAVIGATION)) this.lastRoute = this.route() ?? this.lastRoute;
    return this.lastRoute;
  }
}
