import type { ResponseRecord } from './send';

/** A moment of the phone's clock, which may be hours off, by the clock of the server that has just answered. */
export function onServerClock(moment: number, { headers }: ResponseRecord) {
  const serverNow = Date.parse(headers.date ?? '');
  return Number.isNaN(serverNow) ? moment : moment + serverNow - Date.now();
}
