import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { isNoAnswer } from '@/foundation/api';
import { notSignedIn, type Held, type Operation } from '@/foundation/request';
import type { DoctorProfile, PatientProfile, Profile, Role } from '@/records';
import { doctorProfile, type DoctorProfileReducer } from './doctorProfile';
import { patientProfile, type PatientProfileReducer } from './patientProfile';

interface Slices {
  PatientProfileReducer: ReturnType<typeof PatientProfileReducer>;
  DoctorProfileReducer: ReturnType<typeof DoctorProfileReducer>;
}

/** One role's profile, as its writes need it. */
export interface OwnProfile<Own extends Profile> {
  read: Operation<void, Own> & { outdated(): UnknownAction };
  heldIn: (state: Slices) => Held<Own>;
}

export const patient: OwnProfile<PatientProfile> = {
  read: patientProfile,
  heldIn: (state) => patientProfile.held(state.PatientProfileReducer),
};

export const doctor: OwnProfile<DoctorProfile> = {
  read: doctorProfile,
  heldIn: (state) => doctorProfile.held(state.DoctorProfileReducer),
};

/** The read of one's own profile, for whoever knows only the role. */
export const profileOfRole = (role: Role | null) =>
  role === 'ROLE_PATIENT' ? patientProfile : doctorProfile;

function* readAgain<Own extends Profile>({ read }: OwnProfile<Own>): SagaIterator<Own> {
  const failed = new Error('The profile could not be read');
  let answer: Own | typeof notSignedIn;
  try {
    answer = yield call(read.run, undefined, read.request());
  } catch (failure) {
    // The server's words about a read must not pass for its refusal of the write.
    throw isNoAnswer(failure) ? failure : failed;
  }
  if (answer === notSignedIn) throw failed;
  return answer;
}

/** The held record, unless the server may have a newer one. Throws when that cannot be read. */
export function* newestProfile<Own extends Profile>(own: OwnProfile<Own>): SagaIterator<Own> {
  const { data, loading, failed, outdated }: Held<Own> = yield select(own.heldIn);
  return data && !loading && !failed && !outdated ? data : yield call(() => readAgain(own));
}

/** The run of a write that ends with the fresh profile. It has succeeded also where that read fails, with null. */
export const thenReadProfile = <Own extends Profile, Payload>(
  own: OwnProfile<Own>,
  send: (payload: Payload) => Promise<unknown> | SagaIterator,
) =>
  function* (payload: Payload): SagaIterator<Own | null> {
    yield call(send, payload);
    try {
      return yield call(() => readAgain(own));
    } catch {
      return null;
    }
  };
