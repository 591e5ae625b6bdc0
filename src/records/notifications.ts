import type { AppointmentId, JsonText, ServerDateTime } from './scalars';

export type NotificationSubType =
  | 'new_request'
  | 'accepted'
  | 'referred'
  | 'rejected'
  | 'cancelled'
  | 'problem_updated'
  | 'notes_updated'
  | 'follow_up_updated'
  | 'prescription_updated'
  | 'diagnosis_updated'
  | 'started'
  | 'ended'
  | 'reminder'
  | 'new'
  | 'fee_paid_to_doctor'
  | 'appointment_not_conducted'
  | 'appointment_conducted'
  | 'appointment_patient_payment_refunded'
  | 'fee_not_paid_reminder'
  | 'fee_not_paid'
  | 'fee_paid'
  | 'promotional_money';
export interface NotificationRecord {
  id: number;
  type: 'appointment' | 'encounter' | 'system';
  subType: NotificationSubType | null;
  /** An appointment id; null on system notifications. */
  refId: AppointmentId | null;
  seen: boolean;
  message: string;
  /** Set on system notifications only. */
  meta: JsonText<NotificationMeta> | null;
  createdAt: ServerDateTime;
  sender?: { firstName: string; lastName: string; imageUrl: string | null };
}
export interface NotificationMeta {
  title: string;
  message: string;
  openPage: boolean;
  /** A route that opens without parameters. */
  pageName: string;
  openLink: boolean;
  /** An https or http address, or "" for none. */
  pageLink: string;
  customImage: string;
}
/** The data of a push message: every value is text. */
export type PushPayload = GenericPush | ChatPush;
export interface GenericPush {
  title: string;
  message: string;
  type: NotificationRecord['type'];
  /** "" when there is none. */
  refId: string;
  subType: NotificationSubType | '';
  meta?: JsonText<NotificationMeta>;
  customImage?: string;
}
export interface ChatPush {
  sendbird: JsonText<{ channel: { channel_url: string; name: string }; unread_message_count: number }>;
  message: string;
}
