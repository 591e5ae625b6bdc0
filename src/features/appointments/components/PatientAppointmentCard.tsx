import { memo } from 'react';
import { Button } from '@/components/Button';
import { useAtTime } from '@/foundation/clock';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import type { AppointmentDTO } from '@/records';
import { useProblemEdit } from '../hooks/useProblemEdit';
import { canPatientJoin } from '../shared/appointmentRules';
import { useWayBack } from '../shared/useWayBack';
import { ExpandableCard } from './ExpandableCard';
import { ProblemDescription } from './ProblemDescription';
import { VisitRecord } from './VisitRecord';

interface PatientAppointmentCardProps {
  item: AppointmentDTO;
  navigation: Navigation;
}

export const PatientAppointmentCard = memo(function PatientAppointmentCard({
  item,
  navigation,
}: PatientAppointmentCardProps) {
  const { appointmentId, doctor } = item;
  const edit = useProblemEdit(item);
  const isInTime = useAtTime((now) => canPatientJoin(item, now));
  const isJoinable = useWayBack(item) || isInTime;
  return (
    <ExpandableCard
      appointment={item}
      name={fullName(doctor)}
      imageUrl={doctor?.user?.imageUrl}
      joinable={isJoinable}
      onJoin={() => navigation.navigate('Encounter', { appointmentId })}
      onToggle={() => edit.setOpen(false)}
      onDetails={() => navigation.navigate('AppointmentDetails', { appointmentId })}
    >
      <Button
        outline
        primary
        text={t('AppointmentDetails:visitReport')}
        onPress={() => navigation.navigate('Visit Report', { appointmentId })}
      />
      <ProblemDescription appointment={item} edit={edit} />
      <VisitRecord appointment={item} />
    </ExpandableCard>
  );
});
