/** Stand-ins for the classes of Expo's native core, which is missing when the phone tests run in Node. */
type Listener = (...args: unknown[]) => void;

export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    this.#listeners.set(event, (this.#listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event);
  }
  listenerCount(event: string) {
    return this.#listeners.get(event)?.size ?? 0;
  }
  emit(event: string, ...args: unknown[]) {
    this.#listeners.get(event)?.forEach((listener) => listener(...args));
  }
}

export class NativeModule extends EventEmitter {}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}
