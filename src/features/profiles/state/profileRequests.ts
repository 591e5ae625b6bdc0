import { answerWith, ApiClient, usableRecord } from '@/foundation/api';
import type { Profile } from '@/records';

// Screens read `user` of the held profile unchecked, so nothing without it may take its place.

export const readProfile = async <Own extends Profile>(url: string) =>
  usableRecord('user', await ApiClient.getRequestData<Own>(url));

export const writeProfile = async <Own extends Profile>(url: string, profile: Own) =>
  answerWith<Own>('user', await ApiClient.putRequestData(url, JSON.stringify(profile)));
