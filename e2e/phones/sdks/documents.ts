import type { Device } from '../native/Device';
import { SharedObject } from '../native/expoClasses';

interface Document {
  name: string;
  mimeType?: string;
  /** A file without content is gone by the time that it is read. */
  content?: string;
}

/** The system's document picker, the files that it hands over, and the apps that show them. */
export function playDocuments({ outside }: Device) {
  let chosen: Document[] = [];
  const uriOf = ({ name }: Document) => `file:///cache/DocumentPicker/${name}`;

  class FileSystemFile extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    get exists() {
      return outside.has(this.uri);
    }
    delete() {
      outside.delete(this.uri);
    }
    get size() {
      return Buffer.byteLength(outside.get(this.uri) ?? '');
    }
    get contentUri() {
      return this.uri.replace('file://', 'content://app');
    }
    async bytes() {
      return new Uint8Array(Buffer.from(outside.get(this.uri)!));
    }
  }

  class FileSystemDirectory extends FileSystemFile {
    #inside = () => [...outside.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
    override get exists() {
      return this.#inside().length > 0;
    }
    override delete() {
      for (const uri of this.#inside()) outside.delete(uri);
    }
  }

  return {
    /** The files that the pickers have copied into the app's cache. */
    copies: () =>
      [...outside.keys()].filter((uri) => /^file:\/\/\/cache\/\w*(Picker|Manipulator)\//.test(uri)),
    /** Sets what the user picks from now on. If that is nothing, he closes the picker. */
    choose(...documents: Document[]) {
      chosen = documents;
      for (const each of documents) if (each.content !== undefined) outside.set(uriOf(each), each.content);
    },
    answers: {
      ExpoDocumentPicker: {
        getDocumentAsync: () =>
          chosen.length > 0
            ? {
                canceled: false,
                assets: chosen.map((each) => ({
                  name: each.name,
                  mimeType: each.mimeType,
                  uri: uriOf(each),
                })),
              }
            : { canceled: true, assets: null },
      },
      FileSystem: {
        FileSystemFile,
        FileSystemDirectory,
        cacheDirectory: 'file:///cache/',
        async downloadFileAsync(url: string, folder: FileSystemFile) {
          const uri = `${folder.uri.replace(/\/$/, '')}/${url.split('/').at(-1)}`;
          outside.set(uri, `the bytes of ${url}`);
          return uri;
        },
      },
    },
  };
}
