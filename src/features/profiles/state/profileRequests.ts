import { answerWith, ApiClient, usableRecord } from '@/foundation/api';
import { notSignedIn } from '@/foundation/request';
import type { Profile } from '@/records';

// Screens use `user` of the held profile without a check, so an answer that lacks it counts as a failure.

export const readProfile = async <Own extends Profile>(url: string) =>
  usableRecord('user', await ApiClient.getRequestData<Own>(url));

/** Reads the profile for a write, which needs it: so this throws where nobody is signed in. */
export async function readBackProfile<Own extends Profile>(url: string): Promise<Own> {
  const profile = await readProfile<Own>(url);
  if (profile === notSignedIn) throw new Error('Nobody is signed in');
  return profile;
}

export const writeProfile = async <Own extends Profile>(url: string, profile: Own) =>
  answerWith<Own>('user', await ApiClient.putRequestData(url, JSON.stringify(profile)));
