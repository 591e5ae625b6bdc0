/**
 * Waits for `work`, but fails when the test's time is up, so that the test then closes what it has opened.
 * The runner only stops waiting for the test, and what is still open would keep the run from ending.
 */
export const withinTime = <Result>(work: Promise<Result>, { signal }: { signal: AbortSignal }) =>
  new Promise<Result>((resolve, reject) => {
    signal.addEventListener('abort', () => reject(new Error('The time is up')));
    work.then(resolve, reject);
  });
