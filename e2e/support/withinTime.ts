/**
 * Ends the wait for `work` when the test's time is up. The runner itself only stops waiting for such a test: what the
 * test has opened would stay open, and the run would never end.
 */
export const withinTime = <Result>(work: Promise<Result>, { signal }: { signal: AbortSignal }) =>
  new Promise<Result>((resolve, reject) => {
    signal.addEventListener('abort', () => reject(new Error('The time is up')));
    work.then(resolve, reject);
  });
