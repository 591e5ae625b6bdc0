import { ApiResponseClient, Endpoints, statusOf, type ErrorRecord } from '@/foundation/api';
import { isUnreadable } from '@/foundation/api/sendWrite';
import type { Role } from '@/records';

/** `failed`: the server has answered, but not about the session. `unknown`: it could not be reached. */
export type Verdict = 'accepted' | 'refused' | 'failed' | 'unknown';

/**
 * Whether the server still accepts the session, which a new password ends. We ask for the user's own profile, since he
 * is refused that only when his session is over.
 */
export function sessionVerdict(role: Role | null): Promise<Verdict> {
  const isDoctor = role === 'ROLE_DOCTOR';
  const url = isDoctor ? Endpoints.FETCH_DOCTOR_PROFILE_URL : Endpoints.FETCH_PATIENT_PROFILE_URL;
  return ApiResponseClient.getRequestData(url).then(
    () => 'accepted',
    (failure: ErrorRecord) => {
      // A web page comes from a gateway, which knows nothing of sessions.
      if (!failure.response || isUnreadable(failure.response)) return 'unknown';
      return statusOf(failure) === 401 ? 'refused' : 'failed';
    },
  );
}
