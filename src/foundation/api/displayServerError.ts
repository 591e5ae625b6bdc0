import { Translator } from '../i18n';

const INVALID_CODE = { ltr: 'You have entered an Invalid OTP', rtl: 'لقد قمت بإدخال رمز التأكيد غير صالح' };
const INVALID_CUSTOMER = 'Invalid mobile number or birth-year!';
const NO_CODE = {
  ltr: 'Request could not be processed! Try again later',
  rtl: 'لا يمكن معالجة الطلب! حاول مرة أخرى في وقت لاحق',
};

const TEXTS: Partial<Record<number, typeof NO_CODE>> = {
  // Miza
  60001: { ltr: 'You have entered an Invalid Voucher Number', rtl: 'لقد أدخلت رقم قسيمة غير صالح' },
  60002: { ltr: 'Insufficient balance in the Miza account', rtl: 'رصيد غير كافي في حساب ميزا' },
  60003: INVALID_CODE,
  60004: { ltr: 'Your Miza Voucher is Inactive', rtl: 'قسيمة ميزا الخاصة بك غير مفعلة' },
  // iCash
  7000: {
    ltr: 'Sorry your iCash TopUp Request Could Not Be Processed',
    rtl: 'نأسف لعدم معالجة طلب إيداع iCash الخاص بك',
  },
  7001: { ltr: 'Your iCash Voucher Number is Already Used', rtl: 'رقم قسيمة iCash الخاص بك مستخدم بالفعل' },
  7002: { ltr: 'Your iCash Voucher Number is Incorrect', rtl: 'رقم قسيمة iCash الخاص بك غير صحيح' },
  // Sadad
  50025: { ltr: INVALID_CUSTOMER, rtl: INVALID_CUSTOMER },
  50022: INVALID_CODE,
};

/** Why a top-up failed, from what `ApiResponseClient` threw; nothing for a code that we do not know. */
export function displayServerError(failure: unknown): string | undefined {
  const body = (failure as { response?: { data?: { status?: number } } } | null)?.response?.data;
  const text = body == null ? NO_CODE : TEXTS[Number(body.status)];
  return text && Translator.select(text);
}
