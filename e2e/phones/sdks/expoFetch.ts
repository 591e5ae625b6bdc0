import type { Device } from '../native/Device';
import { SharedObject } from '../native/expoClasses';
import { playBlobs } from './blobs';

/** Plays the native half of Expo's `fetch`, which is the global one on phones. */
export function playExpoFetch(device: Device) {
  const blobs = playBlobs();

  class NativeResponse extends SharedObject {
    received?: Awaited<ReturnType<Device['request']>>;

    get status() {
      return this.received?.response.status;
    }
    get statusText() {
      return this.received?.response.statusText;
    }
    /** Without `date`: the app would correct its clock by it, but on this phone time passes faster. */
    get _rawHeaders() {
      return [...(this.received?.response.headers ?? [])].filter(([name]) => name !== 'date');
    }
    async text() {
      return this.received?.body.toString();
    }
    async arrayBuffer() {
      return new Uint8Array(this.received?.body ?? []).buffer;
    }
  }

  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      this.response.received = await device.request(url, {
        method,
        headers,
        body: body && Buffer.from(body),
      });
    }
    cancel() {}
  }

  return {
    answers: {
      ExpoFetchModule: { NativeRequest, NativeResponse, unstable_createBlobData: blobs.keep },
      ...blobs.answers,
    },
  };
}
