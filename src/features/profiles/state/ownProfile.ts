import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { Endpoints, isNoAnswer } from '@/foundation/api';
import type { Held, Operation } from '@/foundation/request';
import type { DoctorProfile, PatientProfile, Profile, Role } from '@/records';
import { doctorProfile, readBackDoctorProfile, type DoctorProfileReducer } from './doctorProfile';
import { patientProfile, type PatientProfileReducer } from './patientProfile';
import { readBackProfile } from './profileRequests';

interface Slices {
  PatientProfileReducer: ReturnType<typeof PatientProfileReducer>;
  DoctorProfileReducer: ReturnType<typeof DoctorProfileReducer>;
}

/** What the writes need of one role's profile. */
export interface OwnProfile<Own extends Profile> {
  read: Operation<void, Own> & { outdated(): UnknownAction };
  heldIn: (state: Slices) => Held<Own>;
  readBack: () => Promise<Own>;
}

export const patient: OwnProfile<PatientProfile> = {
  read: patientProfile,
  heldIn: (state) => patientProfile.held(state.PatientProfileReducer),
  readBack: () => readBackProfile(Endpoints.FETCH_PATIENT_PROFILE_URL),
};

export const doctor: OwnProfile<DoctorProfile> = {
  read: doctorProfile,
  heldIn: (state) => doctorProfile.held(state.DoctorProfileReducer),
  readBack: readBackDoctorProfile,
};

/** The operation that reads the own profile of a user with this role. */
export const profileOfRole = (role: Role | null) =>
  role === 'ROLE_PATIENT' ? patientProfile : doctorProfile;

/**
 * Reads the profile as the server has it now. An update sends the whole record, so it starts from this one:
 * another phone may have changed it.
 */
export const profileNow = <Own extends Profile>({ readBack }: OwnProfile<Own>) =>
  readBack().catch((failure) => {
    // What the server says against this read must not look as if it had refused the write that follows.
    throw isNoAnswer(failure) ? failure : new Error('The profile could not be read');
  });

/** The held record, unless the server is known to have a newer one. */
export function* newestProfile<Own extends Profile>(own: OwnProfile<Own>): SagaIterator<Own> {
  const { data, loading, failed, outdated }: Held<Own> = yield select(own.heldIn);
  return data && !loading && !failed && !outdated ? data : yield call(() => profileNow(own));
}

/** Makes the `run` of a write that answers with the fresh profile, or with null if only that read has failed. */
export const thenReadProfile = <Own extends Profile, Payload>(
  own: OwnProfile<Own>,
  send: (payload: Payload) => Promise<unknown> | SagaIterator,
) =>
  function* (payload: Payload): SagaIterator<Own | null> {
    yield call(send, payload);
    try {
      return yield call(() => profileNow(own));
    } catch {
      return null;
    }
  };
