/** Plays the service that turns a card into a token. Of the card only its last four digits are kept. */
import type { CardToken } from '@/records';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { HOUR } from '../model/time';
import { invalid } from '../refusals';

export const cardTokens = resource();

function isStillValid(expiry: string) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/?(\d\d)$/.exec(expiry) ?? [];
  return Date.UTC(2000 + Number(year), Number(month)) > Date.now();
}

cardTokens.post('/dev/card/token', async (c) => {
  const body = await input.jsonBody(c);
  const number = input.text(body.number).replaceAll(' ', '');
  if (
    !/^\d{16}$/.test(number) ||
    !isStillValid(input.text(body.expiry)) ||
    !/^\d{3,4}$/.test(input.text(body.cvc))
  )
    throw invalid('The card is incomplete.', 'بيانات البطاقة ناقصة.');
  return c.json<CardToken>({ id: c.var.state.providers.cardTokens.issue(number.slice(-4), HOUR) });
});
