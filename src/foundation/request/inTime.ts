export const PATIENCE_MS = 8000;

/** For what a payment would like to know first, and must not hang on: nothing, where it takes too long. */
export function inTime<Data>(read: Promise<Data>) {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
  });
  return Promise.race([read, late]).finally(() => clearTimeout(timer));
}
