import { Block } from '@/components/Block';
import { fullName } from '@/foundation/format/fullName';
import { getPriceText } from '@/foundation/format/PriceUtils';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { DoctorDTO, PatientAvailabilitySlot, Usd } from '@/records';
import { APPOINTMENT_TYPE_LABELS } from '@/features/appointments/shared/appointmentTypes';
import { lengthText, spanText } from '../rules/slotTexts';
import type { Choices } from '../types';
import { Fact } from './Fact';
import { stepStyles } from './styles';

interface AppointmentSummaryProps {
  doctor: DoctorDTO;
  choices: Choices;
  slot?: PatientAvailabilitySlot;
  /** Absent while its price is not known. */
  fee?: Usd;
}

export function AppointmentSummary({ doctor, choices, slot, fee }: AppointmentSummaryProps) {
  const { modeOfConsultation, selectedType, problemDetails } = choices;
  const specialities = doctor.specialities?.filter(({ isPrimary }) => isPrimary) ?? [];
  const modes = [
    modeOfConsultation.video && t('doctorFilter:video'),
    modeOfConsultation.message && t('doctorFilter:chat'),
  ]
    .filter(Boolean)
    .join(' + ');
  const rows: [label: TranslationKey, value: string | undefined | false | null][] = [
    ['doctorProfile:doctorName', fullName(doctor)],
    [
      'appointmentFilter:doctorSpeciality',
      specialities.map(({ specialityName }) => specialityName).join('\n'),
    ],
    ['availabilities:selectedTime', slot && spanText(slot)],
    ['doctorProfile:consultationMode', slot ? `${modes} · ${lengthText(slot)}` : modes],
    ['doctorProfile:appointmentFee', fee !== undefined && getPriceText(fee)],
    ['AppointmentWizardDetails:appointmentType', selectedType && t(APPOINTMENT_TYPE_LABELS[selectedType])],
    ['AppointmentWizardDetails:problemDescription', problemDetails.trim()],
  ];

  return (
    <Block style={[stepStyles.card, stepStyles.rows]}>
      {rows.map(([label, value]) => !!value && <Fact key={label} label={t(label)} value={value} />)}
    </Block>
  );
}
