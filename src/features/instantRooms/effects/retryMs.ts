/** How long a room waits before it asks the server again for what had no answer. */
export const RETRY_MS = 5000;
