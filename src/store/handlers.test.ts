import { readdirSync } from 'fs';
import { join } from 'path';
import type { Handler } from '@/foundation/request';
import { lastingHandlers, sessionHandlers } from './handlers';

const FEATURES = join(__dirname, '../features');

interface Declared {
  types: { request: string };
  /** Only reads have it. */
  outdated?: unknown;
}

/** The operations that a file exports, also those in an object, such as the writes of one kind of record. */
function declaredIn(exported: unknown): Declared[] {
  if (typeof exported !== 'object' || !exported || Array.isArray(exported)) return [];
  if ('types' in exported && 'toggle' in exported) return [exported as unknown as Declared];
  return Object.values(exported).flatMap(declaredIn);
}

// Nothing else tells that a handler is missing: the code compiles, and the page that asks loads for ever.
test('every operation has a handler, and a read drops the answer to an older request', () => {
  const files = (readdirSync(FEATURES, { recursive: true }) as string[]).filter((file) =>
    /(state|fixedNames)\/\w+\.ts$/.test(file),
  );
  const declared = files.flatMap((file) => declaredIn({ ...jest.requireActual(join(FEATURES, file)) }));
  const handlers = [...lastingHandlers, ...sessionHandlers].filter(
    (handler): handler is Handler => typeof handler !== 'function',
  );
  const isHandled = ({ types: { request }, outdated }: Declared) =>
    handlers.some(({ types, latest }) => types.includes(request) && (latest || !outdated));

  expect(declared.length).toBeGreaterThan(150);
  expect(declared.filter((operation) => !isHandled(operation)).map(({ types }) => types.request)).toEqual([]);
});
