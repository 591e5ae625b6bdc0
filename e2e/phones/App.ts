import { readFileSync } from 'node:fs';
import type { Context } from 'node:vm';
import { bundleFile, offerFile } from './build/files';
import type { Offer } from './build/Offer';
import { Bundle } from './engine/Bundle';
import { createEngine } from './engine/createEngine';
import type { Device } from './native/Device';
import { nativeGlobals } from './native/nativeGlobals';
import type { Answers, NativeCall } from './native/nativeModules';

/** The app's real bundle, running on a simulated phone. */
export class App {
  readonly bundle: Bundle;
  /** Every call of a native method, the oldest first. */
  readonly calls: NativeCall[] = [];
  /** Further globals for the next start, such as a tool that watches React. */
  globals: object = {};
  private readonly offer: Offer;
  private engine: Context = {};

  constructor(
    private readonly device: Device,
    private readonly answers: Answers,
    release: boolean,
  ) {
    this.bundle = new Bundle(bundleFile(device.os, release));
    this.offer = JSON.parse(readFileSync(offerFile(device.os), 'utf8'));
  }

  /** Starts the app. One that is running is ended first, and what it has stored stays. */
  start() {
    const { device, offer, answers } = this;
    device.clock.cancelAll();
    device.screen.show([]);
    this.engine = Object.assign(
      createEngine(device.clock),
      nativeGlobals(device, {
        offer,
        answers,
        onCall: (call) => this.calls.push(call),
        restartApp: () => this.start(),
      }),
      this.globals,
    );
    this.bundle.runIn(this.engine);
    this.engine.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  /** The exports of one of the running app's modules, by its path from the project's root. */
  require<Exports>(path: string): Exports {
    const id = this.bundle.defined.get(path);
    if (id === undefined) throw new Error(`${path} is not in the bundle`);
    return this.engine.__r(id);
  }
}
