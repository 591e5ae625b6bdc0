const listeners = new Set<() => void>();

/** Tells its listeners when the back end has answered 401 to a request with our token. */
export const tokenRefusals = {
  tell: () => listeners.forEach((listener) => listener()),
  listen(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
