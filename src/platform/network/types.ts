/** Online: the device reports a connection, a reachable internet or enabled Wi-Fi. */
export interface Network {
  isOnline(): Promise<boolean>;
  /** Reports the present state first, then each change. Returns the function that stops it. */
  watch(listener: (online: boolean) => void): () => void;
}
