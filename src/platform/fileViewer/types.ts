/** Neither throws: false says that nothing opened. */
export interface FileViewer {
  /** What a picker of this app has handed over. Never pass an address that came from a server. */
  openLocal(uri: string, contentType: string): Promise<boolean>;
  /** What a server keeps, by an https address. */
  openStored(url: string): Promise<boolean>;
}
