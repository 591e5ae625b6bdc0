import type { ComponentProps } from 'react';
import { ChoiceField } from '@/components/ChoiceField';
import { allUpcomingAppointments } from '@/features/appointments/state/allUpcomingAppointments';
import { t } from '@/foundation/i18n';
import { useRead } from '@/store/useRead';

/** Lets the patient choose one of his upcoming appointments by its number. */
export function AppointmentField(field: Omit<ComponentProps<typeof ChoiceField>, 'label' | 'choices'>) {
  const read = useRead(
    allUpcomingAppointments,
    (state) => state.PatientUpcomingAppointmentsReducer,
    undefined,
  );
  // An old list is not offered while the new one loads: it may hold an appointment that is over, and lack a new one.
  const upcoming = read.loading || read.failed ? null : read.data;
  const data = upcoming && upcoming.map(({ appointmentId: id }) => ({ id, name: String(id) }));
  return (
    <ChoiceField
      {...field}
      label="healthRecords:appointmentID"
      choices={{ ...read, data }}
      error={field.error || (data?.length === 0 ? t('appointmentCard:noUpcoming') : '')}
    />
  );
}
