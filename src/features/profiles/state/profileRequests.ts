import { ApiClient } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn } from '@/foundation/request';
import type { Profile } from '../types';

/** Screens read `user` of the held profile unchecked, so nothing without it may take its place. */
function checked<Own extends Profile>(answer: Own | null) {
  if (!answer?.user) throw UNREADABLE_ANSWER;
  return answer;
}

export async function readProfile<Own extends Profile>(url: string) {
  const answer = await ApiClient.getRequestData<Own | null>(url);
  return answer === notSignedIn ? answer : checked(answer);
}

export const writeProfile = async <Own extends Profile>(url: string, profile: Own) =>
  checked(await ApiClient.putRequestData<Own | null>(url, JSON.stringify(profile)));
