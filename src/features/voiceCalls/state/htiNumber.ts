import { ApiResponseClient, Endpoints, usableRecord, withQuery } from '@/foundation/api';
import { JSON_CONTENT } from '@/foundation/api/send';
import { sendWrite } from '@/foundation/api/sendWrite';
import { readOperation, requestSlice } from '@/foundation/request';
import type { HtiNumber } from '@/records';

/** Each answer lends a line, which must be given back. */
export async function borrowLine() {
  const { data } = await ApiResponseClient.getRequestData<HtiNumber>(Endpoints.FETCH_HTI_NUMBER_DATA_URL);
  return usableRecord('id', data);
}

/** Gives a line back in the name of the session that borrowed it, which may have ended since. */
export const giveBackLine = ({ id }: HtiNumber, Authorization?: string) =>
  sendWrite({
    method: 'PUT',
    url: withQuery(Endpoints.MAKE_HTI_NUMBER_AVAILABLE_URL, { id }),
    headers: { ...JSON_CONTENT, Authorization },
  });

export const htiNumber = readOperation({
  type: 'FETCH_HTI_NUMBER_DATA',
  names: { reset: 'FETCH_HTI_NUMBER_DATA_RESET' },
  field: 'htiNumberData',
  run: borrowLine,
});

export const FetchHTINumberDataReducer = requestSlice([htiNumber]);
