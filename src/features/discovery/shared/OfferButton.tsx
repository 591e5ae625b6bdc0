import { Button } from '@/components/Button';
import { fullName } from '@/foundation/format/fullName';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { DoctorDTO } from '@/records';

interface OfferButtonProps {
  label: TranslationKey;
  doctor: DoctorDTO;
  /** The button was pressed and is waiting for something. */
  busy?: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** The main button of a doctor's card, such as Book. A screen reader says the doctor's name with it. */
export const OfferButton = ({ label, doctor, busy, disabled, onPress }: OfferButtonProps) => (
  <Button
    primary
    width="35%"
    text={t(label)}
    accessibilityLabel={`${t(label)}, ${fullName(doctor)}`}
    loading={busy}
    disabled={disabled || busy}
    onPress={onPress}
  />
);
