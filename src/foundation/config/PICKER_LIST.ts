import { t, type TranslationKey } from '../i18n';

const numbered = (...keys: TranslationKey[]) =>
  keys.map((key, index) => ({ id: String(index), name: t(key) }));
const fees = Array.from({ length: 100 }, (_, index) => 5 * (index + 1));

export const PICKER_LIST = {
  TIME_SLOT: ['10', '15', '30', '60'].map((id) => ({ id, name: id })),
  RECURSIVE: numbered('AppointmentDetails:none', 'Calendar:daily', 'Calendar:weekly'),
  FEE: fees.map((fee) => ({ id: String(fee), name: fee })),
  FEE_DOLLARS: fees.slice(1).map((fee) => ({ id: String(fee), name: `$${(fee * 1.1).toFixed(1)}` })),
  CLINICS: numbered('AppointmentDetails:online'),
  MODE_OF_CONSULTATION: numbered('Calendar:audio', 'Calendar:video', 'Calendar:message'),
  getClinicListForPicker: (clinics?: { name: string }[] | null) =>
    [{ name: t('AppointmentDetails:online') }, ...(clinics ?? [])].map(({ name }, id) => ({ id, name })),
};
