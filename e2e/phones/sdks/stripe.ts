import assert from 'node:assert/strict';
import type { CardDetails, CardToken } from '@/records';
import type { Device } from '../native/Device';

export function playStripe(device: Device) {
  let card: CardDetails | undefined;
  let isInitialised = false;
  const field = () => device.screen.shown().findLast(({ name }) => name === 'CardField');

  return {
    field,
    /**
     * Types a card number into the field. Like the real one, the
     * field keeps it and tells the app the last four digits.
     */
    typeCard(number: string) {
      const view = field();
      assert.ok(view, 'No card field shows');
      card = { number, expiry: '12/99', cvc: '123' };
      device.screen.send(view, 'topCardChange', {
        card: { last4: number.slice(-4), complete: number.length === 16 },
      });
    },
    answers: {
      OnrampSdk: null,
      StripeSdk: {
        initialise: async ({ publishableKey }: { publishableKey: string }) =>
          void (isInitialised = !!publishableKey),
        async createToken() {
          const token =
            isInitialised && card && (await device.askStandIn<CardToken>('/dev/card/token', card));
          return token ? { token } : { error: { code: 'Failed', message: 'Card details not complete' } };
        },
      },
    },
  };
}
