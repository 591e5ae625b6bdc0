import { ApiClient, Endpoints } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { Role } from '@/records';

export const changePhoneNumber = operation({
  type: 'CHANGE_PHONE_NUMBER',
  field: 'changePhoneNumber',
  first: false,
  // The server takes the new number from the proof's token.
  run: (token: string) => ApiClient.putRequestDataText(Endpoints.CHANGE_PHONE_NUMBER_URL, token),
});

export const changePhoneNumberAction = (token: string, userRole: Role | null) => ({
  ...changePhoneNumber.request(token),
  userRole,
});
export const {
  success: changePhoneNumberSuccessAction,
  failure: changePhoneNumberErrorAction,
  toggle: changePhoneNumberUpdateSuccessOrErrorToggleAction,
} = changePhoneNumber;

export const UserChangePhoneNumberReducer = requestSlice([changePhoneNumber]);
