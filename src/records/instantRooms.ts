import type { AppointmentPayingMethod, InstantStatus, PlatformCode } from './codes';
import type { DoctorDTO, RecentAvailability } from './doctors';
import type {
  AccountId,
  AppointmentId,
  DoctorId,
  JsonText,
  PatientId,
  ServerDateTime,
  SpecialityId,
  Usd,
} from './scalars';

/** "presence-" and the doctor's profile id. */
export type InstantRoomChannel = `presence-${DoctorId}`;

export interface InstantSpecialtyCount {
  specialty_id: SpecialityId;
  doctorCount: number;
}
export interface InstantDoctor {
  specialty_id: SpecialityId;
  patientCount: number;
  /** 0 if the consultation is free. */
  fee: Usd;
  /** If this is "" or "null", the doctor cannot be joined. "{}" is enough. */
  recentAvailability: JsonText<RecentAvailability>;
  doctorDTO: DoctorDTO;
}
export interface PatientRoomRequest {
  channel_name: InstantRoomChannel;
}
/** A patient's place in a room. The server answers `{}` if there is none. */
export interface PatientRoomStay {
  channelName: InstantRoomChannel;
  problemDetails: string;
  status: InstantStatus;
  decline_reason: string | null;
  /** A paying method, in spite of its name. */
  isPayWithPromo: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
  /** May be missing until the consultation starts. */
  appointmentId?: AppointmentId;
}
export interface PromoMeta {
  promoCode: string | null;
  platform: PlatformCode;
}
export interface InstantProblemDetailsRequest {
  problem_details: string;
  channel_name: InstantRoomChannel;
}
export interface InstantLeaveRoomRequest {
  channel_name: InstantRoomChannel;
  /** The profile id of the sender. */
  id: PatientId | DoctorId;
  user_type: 'patient' | 'doctor';
  /** This and the members below are sent only by a patient who leaves the waiting room. */
  appointmentId?: AppointmentId;
  status?: 'declined';
  event_name?: 'appointmentCancelled';
  endTime?: ServerDateTime;
}
/** The doctor's open room; without one `channel_name` is null, never absent. */
export interface DoctorInstantRoom {
  channel_name: InstantRoomChannel | null;
  roomEndTime: ServerDateTime | null;
  /** How many patients wait. The one who has been called is not among them. */
  patientCount: number;
  /** The server may leave out this and all members below. The app keeps track of all but the last itself. */
  fee?: Usd;
  /** The account id of the current patient. */
  patientId?: AccountId | null;
  /** Set once the encounter has started. */
  appointmentId?: AppointmentId | null;
  /** The previous patient's account id, or an appointment's id from a server that sets `dealWithPrevious`. */
  prevAppointment?: AccountId | AppointmentId | null;
  /** True if the doctor must first deal with the previous patient. */
  dealWithPrevious?: boolean;
}
export interface InstantAvailabilityRequest {
  channel_name: InstantRoomChannel;
  availabilityStatus: 0 | 1;
}
export type InstantSpecialityList = Array<{ id: SpecialityId; name: string; parentId: null }>;
export interface InstantChangeStatusRequest {
  channel_name: InstantRoomChannel;
  event_name: 'reviewStatus' | 'fetchLostAppointment' | 'fetchUsers' | 'appointmentCancelled';
  /** An account id. */
  userId?: AccountId;
  status?: 'declined';
  cancel_reason?: string;
  endTime?: ServerDateTime;
  specialityDTO?: InstantSpecialityList;
}
/** The room's current patient. The server answers `{}` if there is none. */
export interface ChannelUserAppointment {
  status: InstantStatus;
  user_id: AccountId;
  problem_details: string;
  patient: { id: PatientId; firstName: string; lastName: string; user: { phoneNumber: string | null } };
}
/** A request has either `appointmentId`, or `userId` and `specialityDTO`. */
export interface InstantStartEncounterRequest {
  channel_name: InstantRoomChannel;
  event_name: 'joinEncounter';
  appointmentId?: AppointmentId;
  specialityDTO?: InstantSpecialityList;
  userId?: AccountId;
}
export interface InstantStartEncounterReply {
  appointmentId: AppointmentId;
}
export interface InstantWaitingListEntry {
  user_id: AccountId;
  /** The server spells it so. */
  patient_Name: string;
  problem_details: string;
}

/**
 * Parameters of the channel authorisation, beside the service's `socket_id` and `channel_name`.
 * They arrive form-encoded, so numbers and booleans as text.
 */
export type InstantRoomAuthParams = InstantPatientAuthParams | InstantDoctorAuthParams;
export interface InstantPatientAuthParams {
  id: PatientId;
  user_type: 'patient';
  problem_details: string;
  /** "pending" for a new booking, else the stored status. */
  status: 'pending' | InstantStatus;
  start_time: ServerDateTime;
  /** True until the room has let the patient in. Then send false, also when the connection is renewed. */
  is_new_appointment: boolean;
  appointment_paying_method: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
}
export interface InstantDoctorAuthParams {
  user_type: 'doctor';
  id: DoctorId;
  /** 0, or 10 to 150 in steps of ten. */
  fee: Usd;
  room_end_time: ServerDateTime;
  video_mode: boolean;
  audio_mode: boolean;
}
export interface InstantMemberInfo {
  /** A profile id, unlike `userId` in requests. */
  userId: PatientId | DoctorId;
  user_type: 'patient' | 'doctor';
}

/** What each event of a room carries, as `{ message }`. */
export interface InstantRoomEvents {
  yourNumber: { id: PatientId; myNumber: number };
  /** Patients in the room: those who wait and the one in review. */
  newUserAdded: number;
  reviewStatus: { id: PatientId; status: InstantStatus; appointmentId?: AppointmentId };
  appointmentCancelled: { patientId: PatientId; status: InstantStatus; declineReason: string };
  joinEncounter: { id: PatientId; appointmentId: AppointmentId };
  removed_doctor: InstantRoomChannel;
  doctorLeftRoom: InstantRoomChannel;
  No_User_InChannel: DoctorId;
  bookAndJoin: { appointmentId: AppointmentId };
  'client-added_new_patient': 'Added';
  'client-removed_patient': 'Removed';
  /** This holds nothing but the id, since every patient in the room hears it. */
  'client-patient_joined_encounter': { appointmentId: AppointmentId };
  'client-added_member': InstantRoomChannel;
}
export interface InstantRoomEvent<E extends keyof InstantRoomEvents> {
  message: InstantRoomEvents[E];
}
