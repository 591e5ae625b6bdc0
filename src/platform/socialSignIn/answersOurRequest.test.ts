/*
 * Checks that an answer counts as ours only if both state and nonce match; a token without a nonce
 * fails.
 */
import { answersOurRequest } from './answersOurRequest';

test.each([
  ['our state', { nonce: 'our nonce' }, true],
  ['another state', { nonce: 'our nonce' }, false],
  ['our state', { nonce: 'another nonce' }, false],
  ['our state', {}, false],
])('an answer with %s and the claims %j is ours: %s', (state, claims, isOurs) => {
  // Decoding reads only the middle part and checks no signature.
  const idToken = `head.${btoa(JSON.stringify(claims))}.signature`;
  expect(answersOurRequest({ state, idToken }, { state: 'our state', nonce: 'our nonce' })).toBe(isOurs);
});
