/** A file on the device. */
export interface PickedFile {
  name: string;
  /** Its content type. */
  type: string;
  uri: string;
}

export interface DocumentPicker {
  /**
   * Lets the user choose several files, or just one. `types` are the content types on offer, such as "image/*".
   * Resolves with nothing if the user leaves, and rejects if the picker itself fails.
   */
  pick(types?: string[], multiple?: boolean): Promise<PickedFile[] | undefined>;
  /** In bytes. Rejects when the file cannot be read. */
  sizeOf(file: PickedFile): Promise<number>;
  /** The body of an upload. Rejects when the file cannot be read. */
  contentOf(file: PickedFile): Promise<BodyInit>;
  /** Deletes the copies of all documents and pictures that were picked. */
  forgetPicked(): void;
}
