/** Ignores the failure of a request that nobody waits for, and with which nothing is lost. */
export const quietly = (request: Promise<void>) => void request.catch(() => {});
