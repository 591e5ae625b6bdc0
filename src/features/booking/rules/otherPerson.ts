import { phoneError } from '@/components/PhoneInput/PhoneEntry';
import { latinDigits } from '@/foundation/format/latinDigits';
import { requiredText } from '@/foundation/forms/required';
import type { FormErrors, TypingChecks } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { PatientMeta } from '@/records';
import type { OtherPerson } from '../state/types';

const OLDEST = 110;

export const NOBODY = { firstName: '', lastName: '', age: '', gender: undefined };

/** An Arabic keypad has its own digits and its own decimal point. */
const plain = (text: string) => latinDigits(text.trim()).replace('٫', '.');
const isNumber = (text: string) => /^\d+(\.\d+)?$/.test(plain(text));
const invalidIf = (isWrong: boolean) => (isWrong ? t('OnboardingWizard:invalidInput') : '');

export const WHILE_TYPING: TypingChecks<OtherPerson> = {
  firstName: requiredText,
  lastName: requiredText,
  age: requiredText,
};

/** Whether Next can be pressed. The phone number is checked only after that. */
export const isFilledIn = ({ firstName, lastName, age, gender }: OtherPerson) =>
  !!gender && [firstName, lastName, age].every((text) => text.trim());

export const otherPersonErrors = ({
  firstName,
  lastName,
  phone,
  age,
}: OtherPerson): FormErrors<OtherPerson> => ({
  firstName: invalidIf(isNumber(firstName)),
  lastName: invalidIf(isNumber(lastName)),
  phone: phoneError(phone),
  age: invalidIf(!isNumber(age) || Number(plain(age)) > OLDEST),
});

export const patientMetaOf = (person: OtherPerson): Partial<PatientMeta> => ({
  firstName: person.firstName.trim(),
  lastName: person.lastName.trim(),
  phone: person.phone.international,
  age: plain(person.age),
  gender: person.gender,
});
