import type {
  AppointmentPayingMethod,
  InstantRoomChannel,
  InstantStatus,
  JsonText,
  PromoMeta,
} from '@/records';

/** The waiting room is opened with this, to book a place or to go back to a place that the patient has. */
export interface InstantPusherData {
  channel_name: InstantRoomChannel;
  problemDes: string;
  initialStatus: 'pending' | InstantStatus;
  isNewAppointment: boolean;
  /** A paying method, in spite of its name. */
  isPromo: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
}
