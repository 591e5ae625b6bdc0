import { t, type TranslationKey } from '@/foundation/i18n';
import type { NotificationSubType } from '@/records';

const UPDATED = 'notificationsScr:appointmentUpdated';

const TITLES: Record<NotificationSubType, TranslationKey> = {
  new_request: 'notificationsScr:newReq',
  accepted: 'notificationsScr:appointmentAccepted',
  referred: 'notificationsScr:appointmentReferred',
  rejected: 'notificationsScr:appointmentRejected',
  cancelled: 'notificationsScr:appointmentCancelled',
  problem_updated: UPDATED,
  notes_updated: UPDATED,
  follow_up_updated: UPDATED,
  prescription_updated: UPDATED,
  diagnosis_updated: UPDATED,
  started: 'notificationsScr:encounterStarted',
  ended: 'notificationsScr:encounterEnded',
  reminder: 'notificationsScr:reminder',
  new: 'notificationsScr:newMessage',
  fee_paid_to_doctor: 'notificationsScr:feePaidToDoctor',
  appointment_not_conducted: 'notificationsScr:notConducted',
  appointment_conducted: 'notificationsScr:conducted',
  appointment_patient_payment_refunded: 'notificationsScr:feeRefunded',
  fee_not_paid_reminder: 'notificationsScr:feeReminder',
  fee_not_paid: 'notificationsScr:feeNotPaid',
  fee_paid: 'notificationsScr:feePaid',
  promotional_money: 'notificationsScr:giftMoney',
};

export const notificationTitleBySubType = (code?: string | null) =>
  t(code && Object.hasOwn(TITLES, code) ? TITLES[code as NotificationSubType] : 'profileScreen:notification');
