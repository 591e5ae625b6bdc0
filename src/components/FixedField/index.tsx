import { Input } from '@/components/Input';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

/** A value that no edit can change. It is there to be read, so it keeps its full strength. */
export const FixedField = ({ label, value }: { label: TranslationKey; value: string }) => (
  <Input
    label={t(label)}
    value={value}
    editable={false}
    style={{ borderColor: COLORS.BORDER }}
    textInputStyle={{ backgroundColor: COLORS.GREY_LIGHT }}
  />
);
