import type { ImageUploadAddress, ImageUploadRequest } from '@/records';
import { withQuery } from './address';
import { putRequestData } from './ApiClient';
import { sendAccepted } from './send';

const CONTENT_TYPE = 'image/jpeg';
const UPLOAD_TIMEOUT_MS = 180_000;

export const requestImageUpload = (base: string, id: number) =>
  putRequestData<Partial<ImageUploadAddress> | null>(
    `${base}imageUpload`,
    JSON.stringify({ id, contentType: CONTENT_TYPE } satisfies ImageUploadRequest),
  );

/** The address is its own permission: the session token stays at home. */
export const putFileToPresignedUrl = (url: string, image: Blob) =>
  sendAccepted({
    method: 'PUT',
    url,
    body: image,
    headers: { 'Content-Type': CONTENT_TYPE },
    timeoutMs: UPLOAD_TIMEOUT_MS,
  });

export const confirmImageUpload = (id: number, base: string) =>
  putRequestData(withQuery(`${base}imageUploadStatus`, { status: true, id }));

/** Sends the picture of the record `id` to object storage and tells the server. Without a picture nothing is sent. */
export async function uploadFileApi(image: Blob | null | undefined, id: number, base: string) {
  if (!image) return undefined;
  const address = (await requestImageUpload(base, id))?.presignedUrl;
  if (!address) throw new Error('The server gave no upload address');
  await putFileToPresignedUrl(address, image);
  const confirmation = await confirmImageUpload(id, base);
  if (!confirmation || (confirmation as { done?: unknown }).done === false)
    throw new Error('The upload was not confirmed');
  return { uploaded: true, confirmed: true };
}
