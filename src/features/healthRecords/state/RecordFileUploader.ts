/** A record's files travel apart from it, each to an address that the server hands out. `base` is its kind's. */
import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { ApiClient, pathOf, withQuery } from '@/foundation/api';
import { sendWrite } from '@/foundation/api/sendWrite';
import { documentPicker, type PickedFile } from '@/platform/documentPicker';
import type { UploadAddress, UploadFileDescriptor } from '@/records';
import type { RecordFile, UnfinishedSave } from './types';

/** The largest file on a weak connection. */
const UPLOAD_TIMEOUT_MS = 10 * 60_000;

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

/** The address is its own permission: the session token stays at home. */
export async function uploadFileApiV2(file: PickedFile, url: string) {
  const body = await documentPicker
    .contentOf(file)
    .catch(() => Promise.reject({ unreadableFile: file.name } satisfies Partial<UnfinishedSave>));
  const headers = { 'Content-Type': file.type };
  await sendWrite({ method: 'PUT', url, body, headers, timeoutMs: UPLOAD_TIMEOUT_MS });
  return { uploaded: true, confirmed: false };
}

export const confirmFileUploadStatus = (id: number, base: string, status: boolean) =>
  ApiClient.putAcceptingJson(withQuery(`${base}imageUploadStatus`, { status, id }));

/**
 * These are routines and no promises, so that a sign-out ends them between two steps: the rest would go out in
 * the next user's name. One file at a time. An address is known by its place alone, so nothing goes out unless
 * all are there.
 */
function* uploadNew(files: RecordFile[], answer: unknown): SagaIterator {
  const picked = files.filter(isNew);
  if (picked.length === 0) return;
  const urls = picked.map((_, place) => (answer as UploadAddress[] | null)?.[place]?.url);
  if (!urls.every(Boolean)) throw new Error('A file has no upload address');
  for (const [place, file] of picked.entries()) yield call(uploadFileApiV2, file, urls[place]!);
}

/** For a record that has just been made. The server is told even when there are no files. */
export function* attachFiles(base: string, id: number, files: RecordFile[]): SagaIterator {
  yield call(uploadNew, files, yield call(getPresignedUrlMultiple, base, id, mapFiles(files)));
  yield call(confirmFileUploadStatus, id, base, true);
}

/** The server deletes every stored file that is not among `files`. It expects the double slash. */
export function* replaceFiles(base: string, id: number, files: RecordFile[]): SagaIterator {
  const url = `${base}/updateUrls/${pathOf(id)}`;
  const answer: unknown = yield call(ApiClient.putRequestData, url, JSON.stringify(mapFiles(files)));
  yield call(uploadNew, files, answer);
}
