import type { TranslationKey } from '@/foundation/i18n';
import type { AppointmentDTO, AppointmentStatus } from '@/records';
import { CANCELLED, REFERRED, REJECTED } from './AppointmentStatus';

const TEXTS: Partial<Record<AppointmentStatus, TranslationKey>> = {
  [REJECTED]: 'notificationsScr:appointmentRejected',
  [CANCELLED]: 'notificationsScr:appointmentCancelled',
  [REFERRED]: 'notificationsScr:appointmentReferred',
};

/** Why a booked visit will not take place; undefined as long as it will. */
export const calledOffText = ({ status }: Pick<AppointmentDTO, 'status'>) =>
  status == null ? undefined : TEXTS[status];
