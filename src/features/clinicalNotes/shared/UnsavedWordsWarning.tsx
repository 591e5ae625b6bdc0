import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { hasUnsavedWords } from '../rules/hasUnsavedWords';

/** Warns the doctor, in a dialog that ends a visit for good, that something is not saved. Empty when all is saved. */
export function UnsavedWordsWarning({ appointment }: { appointment: AppointmentDTO }) {
  const isUnsaved = useAppSelector((state) => hasUnsavedWords(state.DraftsReducer, appointment));
  if (!isUnsaved) return null;
  return <LiveText role="alert" text={t('AppointmentDetails:unsavedWords')} h4 bold center red />;
}
