/*
 * Fixes the order in which the three appointment types are offered and gives each its label's
 * translation key.
 */
import type { TranslationKey } from '@/foundation/i18n';
import type { AppointmentType } from '@/records';

export const APPOINTMENT_TYPES: AppointmentType[] = [1, 2, 3];

/**
 * The `Record` type makes a missing label a compile error.
 */
export const APPOINTMENT_TYPE_LABELS: Record<AppointmentType, TranslationKey> = {
  1: 'AppointmentDetails:New Complaint',
  2: 'AppointmentDetails:Follow Up',
  3: 'AppointmentDetails:Already diagnosed',
};
