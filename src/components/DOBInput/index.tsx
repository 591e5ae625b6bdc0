import { DateField, type DateFieldProps } from '@/components/DateField';
import { t } from '@/foundation/i18n';

interface DOBInputProps extends Pick<DateFieldProps, 'ref' | 'onChange' | 'error' | 'wrapperStyle'> {
  /** "DD-MM-YYYY" */
  DOB?: string | null;
}

/** A field for a date of birth. It never reports a day after today. */
export const DOBInput = ({ DOB, ...field }: DOBInputProps) => (
  <DateField label={t('settingsScreen:dateOfBirth')} value={DOB} maximumDate="today" {...field} />
);
