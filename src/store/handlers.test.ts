import { readdirSync } from 'fs';
import { join } from 'path';
import { lastingHandlers, sessionHandlers } from './handlers';

const FEATURES = join(__dirname, '../features');

/** Also those that stand together in an object, such as the writes of one kind of record. */
function requestsIn(exported: unknown): string[] {
  if (typeof exported !== 'object' || !exported) return [];
  const { types, toggle } = exported as { types?: { request?: string }; toggle?: unknown };
  if (types?.request && toggle) return [types.request];
  return Array.isArray(exported) ? [] : Object.values(exported).flatMap(requestsIn);
}

// The types and the import rules are content without one, and the page that asks would load for ever.
test('every operation has a handler', () => {
  const files = (readdirSync(FEATURES, { recursive: true }) as string[]).filter((file) =>
    /(state|fixedNames)\/\w+\.ts$/.test(file),
  );
  const declared = files.flatMap((file) => requestsIn({ ...jest.requireActual(join(FEATURES, file)) }));
  const handled = [...lastingHandlers, ...sessionHandlers].flatMap((handler) =>
    typeof handler === 'function' ? [] : handler.types,
  );
  expect(declared.length).toBeGreaterThan(150);
  expect(declared.filter((type) => !handled.includes(type))).toEqual([]);
});
