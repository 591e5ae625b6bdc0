/*
 * Turns the server's English cancellation reason into Arabic on right-to-left pages. Openings that
 * precede free text are replaced inside the reason, while complete sentences are looked up whole.
 * A reason found in neither table is returned as it came.
 */
import { isRTL } from '../i18n';

// The server words its reasons in English only, exactly so.
const PREFIXES = Object.entries({
  'Patient cancelled the appointment. Reason provided': 'تم إلغاء الموعد من قبل المريض، السبب',
  'Doctor cancelled the appointment. Reason provided': 'تم إلغاء الموعد من قبل الطبيب، السبب',
  'User Admin cancelled the appointment. Reason provided': 'تم إلغاء الموعد من قبل المشرف، السبب ',
  'Operator cancelled the appointment. Reason provided': 'تم إلغاء الموعد من قبل المُشغل، السبب',
});

/**
 * Keys must equal the entire reason. A `Map` holds no inherited names, so a reason such as
 * "constructor" finds nothing.
 */
const WHOLE_REASONS = new Map(
  Object.entries({
    'Admin Mark Appointment As Not Conducted. Reason provided':
      ':تعيين المشرف للموعد كما لم يتم إجراؤه، السبب',
    'Clinic Manager Mark Appointment As Not Conducted. Reason provided':
      ':تعيين مدير العيادة للموعد كما لم يتم إجراؤه، السبب ',
    'Doctor Mark Appointment As Not Conducted. Reason provide':
      ':تعيين الطبيب للموعد كما لم يتم إجراؤه، السبب',
    "Doctor didn't join the call.": '.لم ينضم الطبيب للمكالمة',
    "Patient didn't join the call.": '.لم ينضم المريض للمكالمة',
    'Some Unexpected Issue Occur': 'حدثت مشكلة غير متوقعة',
    'Patient Not Show At Clinic.': '.المريض لم يأت للعيادة',
    'Doctor Not Available At Clinic.': '.الطبيب غير متوفر بالعيادة',
    'Appointment Cancelled Automatically By The System.': '.تم إلغاء الموعد تلقائيًا من قبل النظام',
    'No response from doctor on appointment conduct confirmation.':
      '.لا يوجد رد من الطبيب على تأكيد إجراء الموعد',
  }),
);

export function getCancellationReasonArabic(reason: string | null | undefined): string {
  // A missing reason gives "", never null, and other pages keep the English.
  if (!reason || !isRTL) return reason ?? '';
  const prefix = PREFIXES.findLast(([english]) => reason.includes(english));
  // The pair spreads into the search text and its replacement, so what the user typed after the
  // opening is kept.
  return prefix ? reason.replace(...prefix) : (WHOLE_REASONS.get(reason) ?? reason);
}
