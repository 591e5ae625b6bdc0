import type { Translations } from '../en';

export const sendCodeScr: Translations['sendCodeScr'] = {
  enterEmailAndWeSendCode: 'أدخل بريدك الإلكتروني وسنرسل إليك رمزًا',
  email: 'البريد الإلكتروني',
  enterPhoneAndWeSendCode: 'أدخل رقم هاتفك وسنرسل إليك رمزًا',
  phone: 'رقم الهاتف',
};
