import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { hasUnsavedWords } from '../rules/hasUnsavedWords';

/** For a question whose "yes" ends the visit for good. Nothing while all is saved. */
export function UnsavedWordsWarning({ appointment }: { appointment: AppointmentDTO }) {
  const isUnsaved = useAppSelector((state) => hasUnsavedWords(state.DraftsReducer, appointment));
  if (!isUnsaved) return null;
  return <LiveText role="alert" text={t('AppointmentDetails:unsavedWords')} h4 bold center red />;
}
