import { Input } from '@/components/Input';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

/** A field whose value the user cannot change. The value is there to be read, so it is not drawn faint. */
export const FixedField = ({ label, value }: { label: TranslationKey; value: string }) => (
  <Input
    label={t(label)}
    value={value}
    editable={false}
    style={{ borderColor: COLORS.BORDER }}
    textInputStyle={{ backgroundColor: COLORS.GREY_LIGHT }}
  />
);
