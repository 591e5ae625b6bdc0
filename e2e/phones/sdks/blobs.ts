import { randomUUID } from 'node:crypto';

interface BlobData {
  blobId: string;
  offset: number;
  size: number;
}
type Part = { type: 'blob'; data: BlobData } | { type: 'string'; data: string };

/** On a phone the bytes of a Blob stay on the native side, from where an upload reads them back. */
export function playBlobs() {
  const held = new Map<string, Buffer>();
  const bytesOf = ({ blobId, offset, size }: BlobData) => held.get(blobId)!.subarray(offset, offset + size);
  const bytesOfPart = (part: Part) => (part.type === 'blob' ? bytesOf(part.data) : Buffer.from(part.data));

  return {
    /** Gives the id of the new Blob. */
    keep(bytes: Uint8Array) {
      const blobId = randomUUID();
      held.set(blobId, Buffer.from(bytes));
      return blobId;
    },
    answers: {
      BlobModule: {
        BLOB_URI_SCHEME: 'blob',
        BLOB_URI_HOST: null,
        createFromParts: (parts: Part[], blobId: string) =>
          void held.set(blobId, Buffer.concat(parts.map(bytesOfPart))),
      },
      FileReaderModule: {
        readAsDataURL: (blob: BlobData) =>
          `data:application/octet-stream;base64,${bytesOf(blob).toString('base64')}`,
      },
    },
  };
}
