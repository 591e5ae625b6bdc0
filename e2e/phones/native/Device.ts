import { WebSocket } from 'ws';
import { API } from '../build/buildValues';
import { Clock } from '../engine/Clock';
import type { Os } from '../Os';
import type { NativeModule } from './expoClasses';
import { Screen } from './Screen';

/** The simulated phone on which the app runs. It outlives a restart of the app. */
export class Device {
  readonly clock = new Clock((thrown) => this.uncaught(thrown));
  readonly screen = new Screen(this);
  /**
   * What can be read besides the back end, by address: files on the
   * phone, and pages and files of the internet. All else is offline.
   */
  readonly outside = new Map<string, string>();
  /** The running app's entries for the native side, such as its event emitter. */
  readonly callables = new Map<string, () => Record<string, (...args: unknown[]) => void>>();
  /** The Expo modules that the running app has loaded: each emits its own events. */
  readonly expoModules = new Map<string, NativeModule>();

  constructor(
    readonly os: Os,
    private readonly backendUrl: string,
    /** Notes a fault. The test goes on, and fails at its end. */
    readonly fault: (text: string) => void,
  ) {}

  uncaught = (thrown: unknown) =>
    this.fault(`uncaught: ${(thrown as Error | undefined)?.stack ?? JSON.stringify(thrown)}`);

  /** Sends the app an event of a native module. */
  emit(event: string, payload?: unknown) {
    this.later(() => this.callables.get('RCTDeviceEventEmitter')?.().emit?.(event, payload));
  }

  emitFromExpo(module: string, event: string, payload?: unknown) {
    this.later(() => this.expoModules.get(module)?.emit(event, payload));
  }

  /** Answers a callback as the native side does: never within the call. */
  later = (run: () => void) => void this.clock.after(0, run);

  /** Sends a request of the app's, and reads the whole answer. */
  request(url: string, init?: RequestInit) {
    const read = async (response: Response) => ({
      response,
      body: Buffer.from(await response.arrayBuffer()),
    });
    return this.clock.holdFor(this.answerTo(url, init).then(read));
  }

  /** Asks one of the back end's stand-ins, where an SDK would ask its own service. Gives nothing if it refuses. */
  async askStandIn<Answer>(path: string, sent?: object) {
    const { response, body } = await this.request(
      API + path,
      sent && { method: 'POST', body: JSON.stringify(sent) },
    );
    return response.ok ? (JSON.parse(body.toString()) as Answer) : undefined;
  }

  /** Opens a socket to one of the back end's stand-ins. */
  openSocket = (path: string) => new WebSocket(this.backendUrl.replace('http', 'ws') + path);

  private async answerTo(url: string, init?: RequestInit) {
    const address = url.replace(API, this.backendUrl);
    if (address.startsWith(`${this.backendUrl}/`)) return fetch(address, init);
    if (this.outside.has(url)) return new Response(this.outside.get(url));
    throw new Error(`${url} is offline`);
  }
}
