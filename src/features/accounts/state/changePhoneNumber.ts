import { readProfile } from '@/features/profiles/state/profileRequests';
import { answered, ApiClient, Endpoints } from '@/foundation/api';
import { notSignedIn, onceOnly, operation } from '@/foundation/request';
import type { Role } from '@/records';

const CHANGE_PHONE_NUMBER = 'CHANGE_PHONE_NUMBER';

/** The server reads the new number from `token`. `phoneNumber` is what the profile should show afterwards. */
export const changePhoneNumberAction = (token: string, userRole: Role | null, phoneNumber?: string) => ({
  type: CHANGE_PHONE_NUMBER,
  payload: token,
  userRole,
  phoneNumber,
});
type NumberChange = ReturnType<typeof changePhoneNumberAction>;

// If the answer is lost, we look in the profile for the number. Sent again, the token would be refused.
const changeOnce = onceOnly({
  name: 'phone number',
  about: ({ phoneNumber = '' }) => phoneNumber,
  async send({ payload: token }: NumberChange) {
    await answered(ApiClient.putRequestDataText(Endpoints.CHANGE_PHONE_NUMBER_URL, token));
    return {};
  },
  async readBack([first]) {
    const { userRole, phoneNumber } = first?.request ?? {};
    const profile = await readProfile(
      userRole === 'ROLE_PATIENT' ? Endpoints.FETCH_PATIENT_PROFILE_URL : Endpoints.FETCH_DOCTOR_PROFILE_URL,
    );
    return profile !== notSignedIn && profile.user.phoneNumber === phoneNumber ? {} : undefined;
  },
});

export const changePhoneNumber = operation({
  type: CHANGE_PHONE_NUMBER,
  run: (token: string, { userRole, phoneNumber }) =>
    changeOnce.run(changePhoneNumberAction(token, userRole as Role, phoneNumber as string)),
});
