/** How long we wait before we repeat a request about a room. */
export const RETRY_MS = 5000;
