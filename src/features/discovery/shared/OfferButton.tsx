import { Button } from '@/components/Button';
import { fullName } from '@/foundation/format/fullName';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { DoctorDTO } from '@/records';

interface OfferButtonProps {
  label: TranslationKey;
  doctor: DoctorDTO;
  /** It was pressed and is waiting for something. */
  busy?: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** What a doctor's card leads to. A screen reader also hears with whom. */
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
