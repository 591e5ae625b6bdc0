/** Online: the device reports a connection, a reachable internet or enabled Wi-Fi. */
export interface Network {
  isOnline(): Promise<boolean>;
  /** Reports the present state too. Gives back the way to stop. */
  watch(listener: (online: boolean) => void): () => void;
}
