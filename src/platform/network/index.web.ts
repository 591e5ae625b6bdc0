import type { Network } from './types';

export const network: Network = {
  isOnline: async () => navigator.onLine,
  watch(listener) {
    const watching = new AbortController();
    const report = () => listener(navigator.onLine);
    for (const event of ['online', 'offline'])
      window.addEventListener(event, report, { signal: watching.signal });
    report();
    return () => watching.abort();
  },
};
