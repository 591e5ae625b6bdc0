import type { Route } from 'playwright-core';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { connectionLost, serverDown } from './loseAnswer';
import type { Phone } from './Phone';

/** Sends once with the connection lost and once with the server broken, and waits each time for the message. */
export async function underEachFault(
  phone: Phone,
  address: RegExp,
  send: () => Promise<unknown>,
  whenBroken: TranslationKey = 'Generic:error',
  broken = serverDown,
) {
  const faults: [TranslationKey, (route: Route) => Promise<void>][] = [
    ['Generic:noInternetMsg', connectionLost],
    [whenBroken, broken],
  ];
  for (const [message, fault] of faults) {
    await phone.page.route(address, fault);
    await send();
    await phone.see(message);
    await phone.page.unroute(address, fault);
  }
}
