import { Block } from '@/components/Block';
import { APPOINTMENT_TYPE_LABELS } from '@/features/appointments/shared/appointmentTypes';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { DoctorDTO, Usd } from '@/records';
import { usePrices } from '@/store/usePrices';
import type { SummaryRow } from '../rules/summaryRows';
import type { Complaint } from '../state/types';
import { Fact } from './Fact';
import { stepStyles } from './styles';

interface AppointmentSummaryProps {
  doctor: DoctorDTO;
  /** The rows that say when, how and where. */
  visit: SummaryRow[];
  /** Left out until we know the rates that turn it into a price. */
  fee?: Usd;
  complaint: Complaint;
}

export function AppointmentSummary({ doctor, visit, fee, complaint }: AppointmentSummaryProps) {
  const prices = usePrices();
  const { selectedType, problemDetails } = complaint;
  const specialities = doctor.specialities?.filter(({ isPrimary }) => isPrimary) ?? [];
  const rows: SummaryRow[] = [
    ['doctorProfile:doctorName', fullName(doctor)],
    [
      'appointmentFilter:doctorSpeciality',
      specialities.map(({ specialityName }) => specialityName).join('\n'),
    ],
    ...visit,
    ['doctorProfile:appointmentFee', fee !== undefined && prices.text(fee)],
    ['AppointmentWizardDetails:appointmentType', selectedType && t(APPOINTMENT_TYPE_LABELS[selectedType])],
  ];
  const description = problemDetails.trim();

  return (
    <Block style={[stepStyles.card, stepStyles.rows]}>
      {rows.map(([label, value]) => !!value && <Fact key={label} label={t(label)} value={value} />)}
      {!!description && (
        <Fact typed label={t('AppointmentWizardDetails:problemDescription')} value={description} />
      )}
    </Block>
  );
}
