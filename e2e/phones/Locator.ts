import { labelOf, roleOf, textOf, type View } from './native/View';
import type { PlayedPhone } from './PlayedPhone';

/** Long enough for a page to slide in. */
export const MOMENT_MS = 500;

let keystrokes = 0;

/**
 * Finds something on the screen by its role and name, or a text
 * if there is no role. Of several it takes the one drawn last.
 */
export class Locator {
  constructor(
    private readonly phone: PlayedPhone,
    private readonly role: string | undefined,
    private readonly name?: string | RegExp,
    private readonly index = -1,
  ) {}

  nth = (index: number) => new Locator(this.phone, this.role, this.name, index);

  find = () => this.phone.device.screen.shown().filter(this.matches).at(this.index);

  waitFor = () => this.phone.until(this.described(), this.find);

  async click() {
    const { screen, clock } = this.phone.device;
    const view = await this.enabled();
    const touch = { identifier: 0, target: view.tag, pageX: 5, pageY: 5, timestamp: clock.elapsed };
    screen.send(view, 'topTouchStart', { ...touch, changedTouches: [touch], touches: [touch] });
    screen.send(view, 'topTouchEnd', { ...touch, changedTouches: [touch], touches: [] });
    await this.phone.wait(MOMENT_MS);
  }

  async fill(text: string) {
    this.phone.device.screen.send(await this.enabled(), 'topChange', { text, eventCount: ++keystrokes });
    await this.phone.wait(0);
  }

  private enabled = () =>
    this.phone.until(`${this.described()}, enabled`, () => {
      const view = this.find();
      return !view?.props.accessibilityState?.disabled && view;
    });

  private described = () => `the ${this.role ?? 'text'} "${this.name ?? ''}"`;

  private matches = (view: View) => {
    const { role, name } = this;
    if (role ? roleOf(view) !== role : view.name !== 'RCTText') return false;
    if (name instanceof RegExp) return name.test(labelOf(view)) || name.test(textOf(view));
    return name === undefined || labelOf(view) === name;
  };
}
