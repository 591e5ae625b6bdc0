import type {
  AppointmentPayingMethod,
  InstantRoomChannel,
  InstantStatus,
  JsonText,
  PromoMeta,
} from '@/records';

/** The waiting room is opened with this: either a new booking, or the stay that the phone still remembers. */
export interface InstantPusherData {
  channel_name: InstantRoomChannel;
  problemDes: string;
  initialStatus: 'pending' | InstantStatus;
  isNewAppointment: boolean;
  /** A paying method, in spite of its name. */
  isPromo: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
}
