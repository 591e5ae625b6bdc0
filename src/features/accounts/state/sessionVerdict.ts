import { ApiResponseClient, Endpoints, statusOf, type ErrorRecord } from '@/foundation/api';
import { isUnreadable } from '@/foundation/api/sendWrite';
import type { Role } from '@/records';

/** With `failed` the server has answered, and said nothing of the session. */
export type Verdict = 'accepted' | 'refused' | 'failed' | 'unknown';

/** Whether the server still takes the session, as after a new password: then it refuses one's own profile, too. */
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
