import { emptyPhone, phoneError, type PhoneEntry } from '@/components/PhoneInput/PhoneEntry';
import { isEndDateGreaterThenStartDate } from '@/foundation/format/DateUtils';
import { convertToUTC } from '@/foundation/format/dates';
import { nameError } from '@/foundation/forms/nameError';
import { required } from '@/foundation/forms/required';
import type { FormErrors } from '@/foundation/forms/useForm';
import { isRTL, t } from '@/foundation/i18n';
import type { Gender, RegisterRequest } from '@/records';
import type { ProvedNumber } from '../hooks/usePhoneProof';
import { newPasswordError, noNewPassword, type NewPassword } from './newPassword';

export interface Registration {
  firstName: string;
  lastName: string;
  phone: PhoneEntry;
  password: NewPassword;
  /** "DD-MM-YYYY" */
  dob: string;
  gender: Gender | undefined;
}

export const emptyRegistration: Registration = {
  firstName: '',
  lastName: '',
  phone: emptyPhone('LY'),
  password: noNewPassword,
  dob: '',
  gender: undefined,
};

function dobError(dob: string, now: number) {
  if (!dob) return t('OnboardingWizard:required');
  return isEndDateGreaterThenStartDate(convertToUTC(new Date(now)), dob)
    ? t('OnboardingWizard:dobGreater')
    : '';
}

/** `takenNumber`: the server has already said that an account holds this number. */
export const registrationErrors = (
  values: Registration,
  now: number,
  takenNumber?: string,
): FormErrors<Registration> => ({
  firstName: nameError(values.firstName),
  lastName: nameError(values.lastName),
  phone:
    values.phone.international === takenNumber
      ? t('registerScreen:phoneNumberAlreadyExists')
      : phoneError(values.phone),
  password: newPasswordError(values.password),
  dob: dobError(values.dob, now),
  gender: required(values.gender),
});

export const registerRequest = (
  { firstName, lastName, password, dob, gender }: Registration & { gender: Gender },
  { phoneNumber, token }: ProvedNumber,
  affiliateCode: string,
): RegisterRequest => ({
  user: {
    password: password.password,
    phoneNumber,
    authority: { value: 'ROLE_PATIENT', label: 'Patient' },
    authorities: ['ROLE_PATIENT'],
    phoneAuthToken: token,
    langKey: isRTL ? 'ar' : 'en',
  },
  firstName,
  lastName,
  createdBy: phoneNumber,
  gender,
  dateOfBirth: dob,
  affiliateCode,
});
