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

/** Whoever has this address may upload to it, so the session token is not sent along. */
export const putFileToPresignedUrl = (url: string, image: Blob) =>
  sendWrite({ method: 'PUT', url, body: image, headers: { 'Content-Type': CONTENT_TYPE } });

export const confirmImageUpload = (id: number, base: string) =>
  putAcceptingJson(withQuery(`${base}imageUploadStatus`, { status: true, id }));

/** Sends the picture of the record `id` to object storage and tells the server. Without a picture nothing is sent. */
export async function uploadFileApi(image: Blob | null | undefined, id: number, base: string) {
  if (!image) return undefined;
  const sender = await getAuthorizationHeader();
  /** After a sign-out these requests would go out in the next user's name, so they are not sent. */
  async function inSession<Answer>(send: () => Promise<Answer>) {
    if ((await getAuthorizationHeader()) !== sender) throw new Error('The session has ended');
    return send();
  }
  const store = async () => {
    const address = (await requestImageUpload(base, id))?.presignedUrl;
    if (!address) throw new Error('The server gave no upload address');
    await putFileToPresignedUrl(address, image);
  };
  const confirm = () => inSession(() => confirmImageUpload(id, base));

  await store();
  const confirmation = await confirm().catch(async (failure) => {
    if (!isInDoubt(failure)) throw failure;
    // The server may have taken the confirmation, and may refuse a second one. So it gets the picture once more.
    await inSession(store);
    return confirm();
  });
  if (!confirmation || (confirmation as { done?: unknown }).done === false)
    throw new Error('The upload was not confirmed');
  return { uploaded: true, confirmed: true };
}
