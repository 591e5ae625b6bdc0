import { areCredentialsRefused } from './authenticate';

test.each<[number, unknown, boolean]>([
  [401, { message: 'Wrong' }, true],
  [404, { title: 'No such user' }, true],
  [404, '<html>', false],
  [403, { message: 'Barred' }, false],
  [429, '', false],
  [500, { error: 'x' }, true],
  [502, '<html>', false],
  [500, '', false],
  [503, { error: 'x' }, false],
  [200, { error: 'x' }, true],
])('the answer %i with %j says that the credentials are wrong: %s', (status, data, expected) => {
  const response = { status, statusText: '', headers: {}, data };
  expect(areCredentialsRefused({ message: '', response })).toBe(expected);
});
