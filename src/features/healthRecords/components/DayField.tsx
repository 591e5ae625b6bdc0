import { DateField, type DateFieldProps } from '@/components/DateField';
import { getDateBefore100Years } from '@/foundation/format/DateUtils';
import { t, type TranslationKey } from '@/foundation/i18n';

/** A day of the last hundred years. */
export const DayField = ({ label, ...field }: Omit<DateFieldProps, 'label'> & { label: TranslationKey }) => (
  <DateField label={t(label)} minimumDate={getDateBefore100Years()} maximumDate="today" {...field} />
);
