import type {
  AppointmentPayingMethod,
  InstantRoomChannel,
  InstantStatus,
  JsonText,
  PromoMeta,
} from '@/records';

/** What the waiting room is opened with: a new booking, or the stay that the phone still holds. */
export interface InstantPusherData {
  channel_name: InstantRoomChannel;
  problemDes: string;
  initialStatus: 'pending' | InstantStatus;
  isNewAppointment: boolean;
  /** A paying method, in spite of its name. */
  isPromo: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
}
