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
  /** 0: free. */
  fee: Usd;
  /** Must hold a record, or the doctor cannot be joined. */
  recentAvailability: JsonText<RecentAvailability>;
  doctorDTO: DoctorDTO;
}
export interface PatientRoomRequest {
  channel_name: InstantRoomChannel;
}
/** A patient's standing in a room. `{}` when there is none. */
export interface PatientRoomStay {
  channelName: InstantRoomChannel;
  problemDetails: string;
  status: InstantStatus;
  decline_reason: string | null;
  /** A paying method, in spite of its name. */
  isPayWithPromo: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
  /** No earlier than the start of the consultation, maybe. */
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
  /** Profile id of the sender. */
  id: PatientId | DoctorId;
  user_type: 'patient' | 'doctor';
  /** The rest: a patient who leaves the waiting room. */
  appointmentId?: AppointmentId;
  status?: 'declined';
  event_name?: 'appointmentCancelled';
  endTime?: ServerDateTime;
}
/** The doctor's open room; without one `channel_name` is null, never absent. */
export interface DoctorInstantRoom {
  channel_name: InstantRoomChannel | null;
  roomEndTime: ServerDateTime | null;
  /** Waiting ones only. */
  patientCount: number;
  /** None of the rest is promised. The app keeps all but the last itself. */
  fee?: Usd;
  /** Account id of the current patient. */
  patientId?: AccountId | null;
  /** Set from the start of the encounter on. */
  appointmentId?: AppointmentId | null;
  /** Account id of the patient before; from a server that sets `dealWithPrevious`, an appointment's. */
  prevAppointment?: AccountId | AppointmentId | null;
  /** The patient before is to be dealt with first. */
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
/** The room's current patient. `{}` when there is none. */
export interface ChannelUserAppointment {
  status: InstantStatus;
  user_id: AccountId;
  problem_details: string;
  patient: { id: PatientId; firstName: string; lastName: string; user: { phoneNumber: string | null } };
}
/** Either `appointmentId`, or `userId` and `specialityDTO`. */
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
  /** Spelt so. */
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
  /** True once: after the first success send false, also when the connection is renewed. */
  is_new_appointment: boolean;
  appointment_paying_method: AppointmentPayingMethod;
  promoMeta: JsonText<PromoMeta>;
}
export interface InstantDoctorAuthParams {
  user_type: 'doctor';
  id: DoctorId;
  /** 0, 10 to 150 by tens. */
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
  /** The id alone: every patient in the room hears it. */
  'client-patient_joined_encounter': { appointmentId: AppointmentId };
  'client-added_member': InstantRoomChannel;
}
export interface InstantRoomEvent<E extends keyof InstantRoomEvents> {
  message: InstantRoomEvents[E];
}
