/*
 * Words the notifications about an appointment in English and Arabic and hands them to `notify`.
 * Each entry of `news` is a function made by `sentences`: given an appointment, it fills both
 * languages at once and returns a `News`, which can be joined to another by `together` before
 * `tell` adds the appointment's id and sends it. Building a text sends nothing and changes no
 * state. The text is fixed at that moment, so a caller that alters the appointment's start must do
 * so first, as `approve` does for chats.
 */
import type { NotificationSubType } from '@/records';
import { notify } from './notifications';
import { fullName } from './people';
import type { Appointment, Doctor, Notification, Person, State } from './State';
import { toLibyanTime } from './time';

/**
 * Only what the wording decides. The appointment's id comes from `tell`, and the recipient and
 * sender are passed beside it.
 */
export type News = Pick<Notification, 'subType' | 'message'>;

/**
 * The values a sentence may use, already written out for one language; `doctor` and `colleagues`
 * include the title, so sentences must not add it again.
 */
interface Words {
  patient: string;
  doctor: string;
  time: string;
  colleagues: string;
}
type Sentence = (words: Words) => string;

/**
 * Works in two steps: the first call fixes the subtype and both wordings, the second takes the
 * appointment. `colleagues` matters only to `referred`; the other entries can leave it out, and
 * the word is then an empty string.
 */
const sentences =
  (subType: NotificationSubType, en: Sentence, ar: Sentence) =>
  ({ patient, doctor, start }: Appointment, colleagues: Doctor[] = []): News => {
    // Runs once for each language, as names, title and list comma differ between them, while
    // `time` is the same string in both. Two colleagues A and B become "Dr. A, Dr. B" in English.
    const words = (language: 'en' | 'ar', title: string, comma: string) => ({
      patient: fullName(patient, language),
      doctor: `${title} ${fullName(doctor, language)}`,
      time: toLibyanTime(start),
      colleagues: colleagues.map((colleague) => `${title} ${fullName(colleague, language)}`).join(comma),
    });
    // Both languages are kept, so the choice between them can wait until the notification is read.
    // The title and comma passed here must match the language beside them.
    return { subType, message: { en: en(words('en', 'Dr.', ', ')), ar: ar(words('ar', 'د.', '، ')) } };
  };

/** The notifications that people get about an appointment. */
export const news = {
  booked: sentences(
    'new_request',
    (w) => `${w.patient} asked for an appointment on ${w.time}.`,
    (w) => `طلب ${w.patient} موعدًا في ${w.time}.`,
  ),
  approved: sentences(
    'accepted',
    (w) => `${w.doctor} accepted your appointment on ${w.time}.`,
    (w) => `وافق ${w.doctor} على موعدك في ${w.time}.`,
  ),
  rejected: sentences(
    'rejected',
    (w) => `${w.doctor} declined your appointment on ${w.time}.`,
    (w) => `رفض ${w.doctor} موعدك في ${w.time}.`,
  ),
  referred: sentences(
    'referred',
    (w) => `${w.doctor} recommends: ${w.colleagues}. You can book with them.`,
    (w) => `ينصحك ${w.doctor} بحجز موعد مع: ${w.colleagues}.`,
  ),
  cancelled: sentences(
    'cancelled',
    (w) => `The appointment on ${w.time} was cancelled.`,
    (w) => `أُلغي الموعد المحدد في ${w.time}.`,
  ),
  problemChanged: sentences(
    'problem_updated',
    (w) => `${w.patient} changed the description of the problem.`,
    (w) => `عدّل ${w.patient} وصف المشكلة.`,
  ),
  diagnosisChanged: sentences(
    'diagnosis_updated',
    (w) => `${w.doctor} updated your appointment.`,
    (w) => `حدّث ${w.doctor} بيانات موعدك.`,
  ),
  startsSoon: sentences(
    'reminder',
    (w) => `Your appointment starts at ${w.time}.`,
    (w) => `يبدأ موعدك في ${w.time}.`,
  ),
  callOpened: sentences(
    'started',
    (w) => `${w.doctor} is waiting for you in the call.`,
    (w) => `${w.doctor} في انتظارك في المكالمة.`,
  ),
  conducted: sentences(
    'appointment_conducted',
    (w) => `Your appointment with ${w.doctor} took place. Tell us how it went.`,
    (w) => `تم موعدك مع ${w.doctor}. أخبرنا برأيك.`,
  ),
  notConducted: sentences(
    'appointment_not_conducted',
    (w) => `Your appointment with ${w.doctor} did not take place.`,
    (w) => `لم يتم موعدك مع ${w.doctor}.`,
  ),
  refunded: sentences(
    'appointment_patient_payment_refunded',
    () => 'The fee is back in your wallet.',
    () => 'أُعيدت قيمة الاستشارة إلى محفظتك.',
  ),
  doctorPaid: sentences(
    'fee_paid_to_doctor',
    (w) => `The fee for ${w.patient}'s appointment is in your wallet.`,
    (w) => `أُضيفت قيمة استشارة ${w.patient} إلى محفظتك.`,
  ),
  paidLate: sentences(
    'fee_paid',
    (w) => `${w.patient} paid the fee for ${w.time}.`,
    (w) => `دفع ${w.patient} قيمة موعد ${w.time}.`,
  ),
  feeDue: sentences(
    'fee_not_paid_reminder',
    (w) => `Please pay for ${w.time}, or the appointment is cancelled.`,
    (w) => `الرجاء دفع قيمة موعد ${w.time} وإلا سيُلغى.`,
  ),
  cancelledAsUnpaid: sentences(
    'fee_not_paid',
    (w) => `The appointment on ${w.time} was cancelled: its fee was not paid.`,
    (w) => `أُلغي موعد ${w.time} لعدم دفع قيمته.`,
  ),
};

/** The notification for a patient about whom the doctor has written or ordered something. */
export const notesChanged = (subType: NotificationSubType) =>
  sentences(
    subType,
    (w) => `${w.doctor} updated your appointment.`,
    (w) => `حدّث ${w.doctor} بيانات موعدك.`,
  );

/** Joins two pieces of news into one notification, with the `subType` of the first. */
export const together = ({ subType, message }: News, { message: more }: News): News => ({
  subType,
  message: { en: `${message.en} ${more.en}`, ar: `${message.ar} ${more.ar}` },
});

/** Notifies `to` about an appointment. Without `from` the notification comes from the app itself. */
export const tell = (state: State, { id }: Appointment, told: News, people: { from?: Person; to: Person }) =>
  notify(state, people, { ...told, appointmentId: id });
