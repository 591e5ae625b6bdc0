import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { keepDraft, type Drafts } from '@/foundation/forms/DraftsReducer';
import type { Edited } from '@/foundation/forms/useDraft';
import type { BookAppointmentData, DoctorId } from '@/records';
import type { Complaint } from './types';

/** The key of what a patient writes for a booking with this doctor, online or in a clinic. */
export const bookingDraftKey = (doctorId: DoctorId) => `booking with ${doctorId}`;

/**
 * Forgets what the patient wrote for a visit that is now booked. What he has changed since is for another
 * visit.
 */
export function* endBookingDraft({ doctorId, problemDetails }: BookAppointmentData): SagaIterator {
  const key = bookingDraftKey(doctorId);
  const held: unknown = yield select(({ DraftsReducer }: { DraftsReducer: Drafts }) => DraftsReducer[key]);
  const { value } = (held ?? {}) as Partial<Edited<Partial<Complaint>>>;
  if (value?.problemDetails === problemDetails) yield put(keepDraft({ key }));
}
