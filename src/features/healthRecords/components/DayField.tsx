import { DateField, type DateFieldProps } from '@/components/DateField';
import { useNow } from '@/foundation/clock';
import { dateBefore100Years } from '@/foundation/format/fromNow';
import { t, type TranslationKey } from '@/foundation/i18n';

/** A date field for a day within the last hundred years. */
export const DayField = ({ label, ...field }: Omit<DateFieldProps, 'label'> & { label: TranslationKey }) => (
  <DateField label={t(label)} minimumDate={dateBefore100Years(useNow())} maximumDate="today" {...field} />
);
