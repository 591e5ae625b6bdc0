/** For what nobody waits for, and nothing is lost with. */
export const quietly = (request: Promise<void>) => void request.catch(() => {});
