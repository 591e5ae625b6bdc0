/**
 * Uploads a record's files, each to an address that the server gives out. `base` is
 * the address of the record's kind.
 */
import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { ApiClient, pathOf, withQuery } from '@/foundation/api';
import { sendWrite } from '@/foundation/api/sendWrite';
import { documentPicker, type PickedFile } from '@/platform/documentPicker';
import type { UploadAddress, UploadFileDescriptor } from '@/records';
import type { RecordFile, UnfinishedSave } from './types';

/** Long enough for the largest file on a weak connection. */
export const FILE_TIMEOUT_MS = 10 * 60_000;

export const isNew = (file: RecordFile): file is PickedFile => 'uri' in file;

export const mapFiles = (files: RecordFile[]): UploadFileDescriptor[] =>
  files.map((file) =>
    isNew(file)
      ? { contentType: file.type, fileName: file.name, url: null, uuid: null }
      : { contentType: file.contentType, fileName: file.fileName, url: null, uuid: file.uuid },
  );

export const getPresignedUrlMultiple = (base: string, id: number, files: UploadFileDescriptor[]) =>
  ApiClient.putAcceptingJson(
    withQuery(`${base}imageUploadMultiple/`, { entityId: id }),
    JSON.stringify(files),
  );

/** Whoever has the upload address may write there, so the session token is not sent along. */
export async function uploadFileApiV2(file: PickedFile, url: string) {
  const body = await documentPicker
    .contentOf(file)
    .catch(() => Promise.reject({ unreadableFile: file.name } satisfies Partial<UnfinishedSave>));
  const headers = { 'Content-Type': file.type };
  await sendWrite({ method: 'PUT', url, body, headers, timeoutMs: FILE_TIMEOUT_MS });
  return { uploaded: true, confirmed: false };
}

export const confirmFileUploadStatus = (id: number, base: string, status: boolean) =>
  ApiClient.putAcceptingJson(withQuery(`${base}imageUploadStatus`, { status, id }));

/**
 * Uploads the new ones among `files`, one at a time. An address belongs to a file only by its place in the answer,
 * so nothing is sent unless there is one for each.
 *
 * This and the functions below are sagas and not promises: a sign-out can then stop them between two steps, and
 * nothing is sent in the next user's name.
 */
function* uploadNew(files: RecordFile[], answer: unknown): SagaIterator {
  const picked = files.filter(isNew);
  if (picked.length === 0) return;
  const urls = picked.map((_, place) => (answer as UploadAddress[] | null)?.[place]?.url);
  if (!urls.every(Boolean)) throw new Error('A file has no upload address');
  for (const [place, file] of picked.entries()) yield call(uploadFileApiV2, file, urls[place]!);
}

/** Uploads the files of a record that has just been made. The server gets both requests even if there are no files. */
export function* attachFiles(base: string, id: number, files: RecordFile[]): SagaIterator {
  yield call(uploadNew, files, yield call(getPresignedUrlMultiple, base, id, mapFiles(files)));
  yield call(confirmFileUploadStatus, id, base, true);
}

/**
 * Makes `files` the files of a stored record: the server deletes every other one. It expects
 * the double slash in this address.
 */
export function* replaceFiles(base: string, id: number, files: RecordFile[]): SagaIterator {
  const url = `${base}/updateUrls/${pathOf(id)}`;
  const answer: unknown = yield call(ApiClient.putRequestData, url, JSON.stringify(mapFiles(files)));
  yield call(uploadNew, files, answer);
}
