import type { Translations } from '../en';

export const enterCode: Translations['enterCode'] = {
  receiveandEnter: 'سيصلك رمز بعد قليل. يرجى إدخاله أدناه.',
  entercode: 'أدخل الرمز',
};
