import { answerWith, ApiClient, usableRecord } from '@/foundation/api';
import { notSignedIn } from '@/foundation/request';
import type { Profile } from '@/records';

// Screens read `user` of the held profile unchecked, so nothing without it may take its place.

export const readProfile = async <Own extends Profile>(url: string) =>
  usableRecord('user', await ApiClient.getRequestData<Own>(url));

/** For a write, which must get an answer or fail. */
export async function readBackProfile<Own extends Profile>(url: string): Promise<Own> {
  const profile = await readProfile<Own>(url);
  if (profile === notSignedIn) throw new Error('Nobody is signed in');
  return profile;
}

export const writeProfile = async <Own extends Profile>(url: string, profile: Own) =>
  answerWith<Own>('user', await ApiClient.putRequestData(url, JSON.stringify(profile)));
