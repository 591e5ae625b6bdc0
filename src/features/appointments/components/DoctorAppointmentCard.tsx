import { memo } from 'react';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { useAtTime } from '@/foundation/clock';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import type { AppointmentDTO } from '@/records';
import { canDoctorJoinFromCard, hasRegisteredPatient, isForSomeoneElse } from '../shared/appointmentRules';
import { PatientLine } from '../shared/PatientLine';
import { patientNameOf } from '../shared/patientNameOf';
import { useWayBack } from '../shared/useWayBack';
import { patientDataForDoctor } from '../state/doctorView';
import { ExpandableCard } from './ExpandableCard';
import { Section } from './Section';
import { VisitRecord } from './VisitRecord';

interface DoctorAppointmentCardProps {
  item: AppointmentDTO;
  navigation: Navigation;
}

export const DoctorAppointmentCard = memo(function DoctorAppointmentCard({
  item,
  navigation,
}: DoctorAppointmentCardProps) {
  const dispatch = useDispatch();
  const { appointmentId, patient } = item;
  const isInTime = useAtTime((now) => canDoctorJoinFromCard(item, now));
  const isJoinable = useWayBack(item) || isInTime;

  /** Reads the health records again each time: the patient may have added to them. */
  function openRecords() {
    dispatch(patientDataForDoctor.reset());
    dispatch(patientDataForDoctor.request({ appointmentId }));
    navigation.navigate('Records', { appointmentId });
  }

  return (
    <ExpandableCard
      appointment={item}
      name={patientNameOf(item)}
      imageUrl={patient?.user?.imageUrl}
      joinable={isJoinable}
      onJoin={() => navigation.navigate('Encounter', { appointmentId })}
      onDetails={() => navigation.navigate('AppointmentDetails', { appointmentId })}
    >
      {patient && hasRegisteredPatient(item) && <PatientLine {...patient} />}
      {/* Age, blood group and health records are those of whoever booked, so we say who is coming. */}
      {isForSomeoneElse(item) && (
        <Text h4 bold left ternary>
          {`${t('AppointmentsScreen:forSomeoneElse')}: ${fullName(item.patientMeta)}`}
        </Text>
      )}
      <Section title="AppointmentWizardDetails:problemDescription">
        <TypedText text={item.problemDetails ?? ''} />
      </Section>
      <Button outline primary text={t('appointmentCard:healthRecords')} onPress={openRecords} />
      <VisitRecord appointment={item} />
    </ExpandableCard>
  );
});
