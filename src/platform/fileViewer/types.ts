/** Neither function throws. Both give false if nothing has opened. */
export interface FileViewer {
  /** Opens a file that one of the app's pickers has given. Never pass an address that came from a server. */
  openLocal(uri: string, contentType: string): Promise<boolean>;
  /** Opens a file that a server keeps, by its https address. */
  openStored(url: string): Promise<boolean>;
}
