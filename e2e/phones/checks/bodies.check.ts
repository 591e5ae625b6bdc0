import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import { bundleFile, modulesRunFile } from '../build/files';

test("the tests in `roads/` have run every `platform/*/index.ts` that the phones' bundles hold", () => {
  const bodies = readdirSync('src/platform', { recursive: true, encoding: 'utf8' })
    .filter((file) => /^\w+\/index\.tsx?$/.test(file))
    .map((file) => `src/platform/${file}`);

  for (const os of ['android', 'ios'] as const) {
    const bundle = readFileSync(bundleFile(os, false), 'utf8');
    const run = readFileSync(modulesRunFile(os), 'utf8').split('\n');
    const neverRun = bodies.filter((body) => bundle.includes(`"${body}"`) && !run.includes(body));
    assert.deepEqual(neverRun, [], `No road has run ${neverRun.join(', ')} on ${os}`);
  }
});
