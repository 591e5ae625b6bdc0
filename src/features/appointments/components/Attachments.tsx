import { Fragment } from 'react';
import { FactRow } from '@/components/FactRow';
import { FileList } from '@/components/FileList';
import { RetryRow } from '@/components/RetryRow';
import { TypedText } from '@/components/TypedText';
import { storedFilesIn } from '@/features/healthRecords/shared/storedFilesIn';
import { recordsOfAppointment } from '@/features/healthRecords/state/recordsOfAppointment';
import type { AppointmentDTO } from '@/records';
import { useRead } from '@/store/useRead';
import { Section } from './Section';

/** The health records that the patient has attached, if any. They are read again whenever the appointment is. */
export function Attachments({ appointment }: { appointment: AppointmentDTO }) {
  const { data, failed, reload } = useRead(
    recordsOfAppointment,
    (state) => state.PatientGenericHealthRecordsByAppointmentIdReducer,
    appointment.appointmentId,
    { againAt: appointment },
  );
  if (!failed && !data?.length) return null;
  return (
    <Section title="AppointmentDetails:appointmentAttachments">
      {failed && <RetryRow onRetry={reload} />}
      {data?.map(({ name, description, fileUrl }, place) => (
        <Fragment key={place}>
          <FactRow first={place === 0} label="healthRecords:name">
            {name}
          </FactRow>
          {!!description && (
            <FactRow first label="healthRecords:description">
              <TypedText text={description} />
            </FactRow>
          )}
          <FileList files={storedFilesIn(fileUrl)} />
        </Fragment>
      ))}
    </Section>
  );
}
