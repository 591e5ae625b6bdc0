export const PATIENCE_MS = 8000;

/** Gives what `read` finds, or undefined if that takes too long, so that a payment does not hang. */
export function inTime<Data>(read: Promise<Data>) {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
  });
  return Promise.race([read, late]).finally(() => clearTimeout(timer));
}
