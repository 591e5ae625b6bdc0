import type { ClinicSubscription, DoctorClinicStatus, Recurrence } from './codes';
import type { ClinicId, ServerDateTime, Usd } from './scalars';

/** Only the id is sure to be there: the real server leaves out what a clinic has not filled in. */
export interface Clinic {
  id: ClinicId;
  name?: string | null;
  nameAr?: string | null;
  image?: string | null;
  subscriptionType?: ClinicSubscription;
  numberOfDoctors?: number | null;
  clinicSpecialities?: Array<{ specialityName?: string | null }> | null;
  clinicAddress?: { city?: string; cityAr?: string; fullAddress?: string; fullAddressAr?: string } | null;
  clinicDescription?: { phone?: string; website?: string; description?: string } | null;
  meta?: {
    admission?: boolean;
    emergency?: boolean;
    ambulance?: boolean;
    labs?: boolean;
    workHours?: ClinicWorkHours[] | null;
  } | null;
  medicalService?: Array<{ medicalServicesDTO?: { name?: string | null } | null }> | null;
  latitude?: number | null;
  longitude?: number | null;
  /** Present only in the signed-in doctor's own list. */
  doctorStatus?: DoctorClinicStatus;
}
export interface ClinicWorkHours {
  /** "Monday" to "Sunday", always English. */
  day: string;
  /** "h:mm A", UTC. */
  startTime: string;
  endTime: string;
  disabled: boolean;
}
/** Hours that a doctor offers. The server cuts them into slots of `timeSlot` minutes. */
export interface DoctorAvailability {
  availabilityId: number;
  startTime: ServerDateTime;
  endTime: ServerDateTime;
  recursive: Recurrence;
  timeSlot: number;
  clinic: { id: ClinicId; name: string; nameAr: string } | null;
  fee: Usd;
}
export interface DoctorAvailabilityRequest {
  /** Always 0: the token names the doctor. */
  doctorId: 0;
  startTime: ServerDateTime;
  endTime: ServerDateTime;
  /** A number if the doctor left it alone, a text if the doctor chose it. */
  recursive: Recurrence | '0' | '1' | '2';
  timeSlot: number | '10' | '15' | '30' | '60';
  clinic: { id: ClinicId } | null;
  fee: Usd;
  audioConsultation: false;
  videoConsultation: true;
  messageConsultation: true;
}
export interface AvailabilityCheck {
  available: boolean;
}
