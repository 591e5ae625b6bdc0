import type { ImageUploadAddress, ImageUploadRequest } from '@/records';
import { withQuery } from './address';
import { getAuthorizationHeader, putAcceptingJson } from './ApiClient';
import { isInDoubt } from './failure';
import { sendWrite } from './sendWrite';

const CONTENT_TYPE = 'image/jpeg';

export const requestImageUpload = (base: string, id: number) =>
  putAcceptingJson(
    `${base}imageUpload`,
    JSON.stringify({ id, contentType: CONTENT_TYPE } satisfies ImageUploadRequest),
  ) as Promise<Partial<ImageUploadAddress> | null>;

/** The address is its own permission: the session token stays at home. */
export const putFileToPresignedUrl = (url: string, image: Blob) =>
  sendWrite({ method: 'PUT', url, body: image, headers: { 'Content-Type': CONTENT_TYPE } });

export const confirmImageUpload = (id: number, base: string) =>
  putAcceptingJson(withQuery(`${base}imageUploadStatus`, { status: true, id }));

/** Sends the picture of the record `id` to object storage and tells the server. Without a picture nothing is sent. */
export async function uploadFileApi(image: Blob | null | undefined, id: number, base: string) {
  if (!image) return undefined;
  const sender = await getAuthorizationHeader();
  const address = (await requestImageUpload(base, id))?.presignedUrl;
  if (!address) throw new Error('The server gave no upload address');
  await putFileToPresignedUrl(address, image);
  async function confirm() {
    // After a sign-out the confirmation would go out in the next user's name.
    if ((await getAuthorizationHeader()) !== sender) throw new Error('The session has ended');
    return confirmImageUpload(id, base);
  }
  // The picture stands already where only the answer is lost, and to say it twice does no harm.
  const confirmation = await confirm().catch((failure) =>
    isInDoubt(failure) ? confirm() : Promise.reject(failure),
  );
  if (!confirmation || (confirmation as { done?: unknown }).done === false)
    throw new Error('The upload was not confirmed');
  return { uploaded: true, confirmed: true };
}
