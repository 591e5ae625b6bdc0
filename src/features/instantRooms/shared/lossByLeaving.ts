import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import type { TranslationKey } from '@/foundation/i18n';
import type { PatientRoomStay } from '@/records';

/**
 * What the patient loses by giving up the place. Once the doctor has begun the call, nobody can promise the fee back.
 */
export const lossByLeaving = (stay?: PatientRoomStay | null): TranslationKey =>
  stay && stay.status >= Status.INSTANT_STARTED
    ? 'AppointmentsScreen:callBegun'
    : 'AppointmentsScreen:waitingListFeeModalMsg';
