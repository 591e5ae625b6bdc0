import { spawn } from 'node:child_process';
import { delimiter, resolve } from 'node:path';

const env = {
  ...process.env,
  PATH: resolve('node_modules/.bin') + delimiter + process.env.PATH,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  NO_COLOR: '1',
};

/**
 * How many tests passed and failed, as jest or Node's runner says
 * at its end. A step that says nothing of the kind is one check.
 */
function countsIn(output, ok) {
  const count = (pattern) => Number(pattern.exec(output)?.[1] ?? 0);
  const passed = count(/^Tests:.* (\d+) passed/m) + count(/^\S+ pass (\d+)$/m);
  const failed = count(/^Tests: +(\d+) failed/m) + count(/^\S+ fail (\d+)$/m);
  return ok ? { passed: passed || 1, failed: 0 } : { passed, failed: failed || 1 };
}

function runStep([name, command]) {
  const started = Date.now();
  const child = spawn(command, { shell: true, env, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', (text) => (output += text));

  return new Promise((done) =>
    child.on('close', (code) => {
      if (code !== 0) console.log(`\n$ ${command}\n${output}`);
      console.log(
        `${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`,
      );
      done(countsIn(output, code === 0));
    }),
  );
}

/**
 * Runs stages one after the other, and the steps of a stage side by side. The output of a step shows only if the step
 * fails, and no stage follows a failed one. Ends with the summary line and a true exit code.
 */
export async function runSteps(...stages) {
  const total = { passed: 0, failed: 0 };
  for (const stage of stages) {
    for (const { passed, failed } of await Promise.all(Object.entries(stage).map(runStep))) {
      total.passed += passed;
      total.failed += failed;
    }
    if (total.failed) break;
  }
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
}
