/*
 * Turns the status of an appointment and that of its payment into coloured dots with labels. Both
 * look up label and colour by the same status value, so the two agree.
 */
import { StatusDot } from '@/components/StatusDot';
import {
  getAppointmentPaymentStatus,
  getAppointmentPaymentStatusColor,
} from '@/features/wallet/shared/PaymentConstants';
import type { AppointmentDTO } from '@/records';
import { shownPaymentStatus } from '../shared/appointmentRules';
import { getAppointmentStatus, getAppointmentStatusColor } from '../shared/statusLabels';

interface DotProps {
  appointment: AppointmentDTO;
  small?: boolean;
}

export const AppointmentStatusDot = ({ appointment: { status }, small }: DotProps) => (
  <StatusDot small={small} label={getAppointmentStatus(status)} color={getAppointmentStatusColor(status)} />
);

export function PaymentStatusDot({ appointment, small }: DotProps) {
  const status = shownPaymentStatus(appointment);
  // The payment status comes from a rule and not straight from the record, and may be absent. The
  // loose comparison hides the dot for null and undefined, while a status of 0 still gets one.
  if (status == null) return null;
  return (
    <StatusDot
      small={small}
      label={getAppointmentPaymentStatus(status)}
      color={getAppointmentPaymentStatusColor(status)}
    />
  );
}
