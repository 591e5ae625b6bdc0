import type { Translations } from '../en';

export const enterCode: Translations['enterCode'] = {
  receiveandEnter: 'سيصلك رمز بعد قليل. يرجى إدخاله أدناه.',
  entercode: 'أدخل الرمز',
  tooShort: 'أدخل أرقام الرمز الستة كاملة',
  digit: 'الخانة',
};
