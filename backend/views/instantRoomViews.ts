import type {
  ChannelUserAppointment,
  DoctorInstantRoom,
  InstantDoctor,
  InstantStatus,
  InstantWaitingListEntry,
  PatientRoomStay,
  PromoMeta,
} from '@/records';
import type { Call } from '../http/resource';
import { Status } from '../model/appointments';
import type { InstantRoom } from '../model/InstantRoom';
import { toDollars } from '../model/money';
import { fullName } from '../model/people';
import { channelOf } from '../model/roomEvents';
import type { Appointment } from '../model/State';
import { toServerTime } from '../model/time';
import { PayingMethod } from '../model/wallet';
import { doctorView } from './doctorView';

/** The appointment of a stay in an instant room always has one of the instant statuses. */
const statusOf = ({ status }: Appointment) => status as InstantStatus;

/** The doctor of a room, once for each of his primary specialities, by which patients look for him. */
export const instantDoctorViews = (c: Call, { doctor, fee, queue }: InstantRoom): InstantDoctor[] => {
  const doctorDTO = doctorView(c, doctor);
  return doctor.holdings
    .filter(({ speciality }) => speciality.parentId === null)
    .map(({ speciality }) => ({
      specialty_id: speciality.id,
      patientCount: queue.length,
      fee: toDollars(fee),
      recentAvailability: doctorDTO.recentAvailability,
      doctorDTO,
    }));
};

export const stayView = (stay: Appointment): PatientRoomStay => ({
  channelName: channelOf(stay.doctor),
  problemDetails: stay.problemDetails,
  status: statusOf(stay),
  decline_reason: stay.status === Status.INSTANT_DECLINED ? stay.rejectReason : null,
  isPayWithPromo: stay.instantOrder?.method ?? PayingMethod.REAL,
  promoMeta: JSON.stringify({
    promoCode: stay.instantOrder?.promoCode ?? null,
    platform: stay.instantOrder?.platform ?? 2,
  } satisfies PromoMeta),
  appointmentId: stay.id,
});

export const roomView = ({ doctor, fee, end, queue, current }: InstantRoom): DoctorInstantRoom => ({
  channel_name: channelOf(doctor),
  roomEndTime: toServerTime(end),
  patientCount: queue.length,
  fee: toDollars(fee),
  patientId: current?.patient.account.id ?? null,
  appointmentId: current && current.status !== Status.INSTANT_IN_REVIEW ? current.id : null,
});

export const NO_ROOM: DoctorInstantRoom = {
  channel_name: null,
  roomEndTime: null,
  patientCount: 0,
  fee: 0,
  patientId: null,
  appointmentId: null,
};

export const currentPatientView = (c: Call, stay: Appointment): ChannelUserAppointment => ({
  status: statusOf(stay),
  user_id: stay.patient.account.id,
  problem_details: stay.problemDetails,
  patient: {
    id: stay.patient.id,
    ...stay.patient.name[c.var.language],
    user: { phoneNumber: stay.patient.account.phoneNumber },
  },
});

export const waitingView = (c: Call, { patient, problemDetails }: Appointment): InstantWaitingListEntry => ({
  user_id: patient.account.id,
  patient_Name: fullName(patient, c.var.language),
  problem_details: problemDetails,
});
