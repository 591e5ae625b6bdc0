import { aboutFile } from '@/components/FileList/aboutFile';
import { failureText } from '@/foundation/api';
import { isObjection } from '@/foundation/api/failure';
import { t } from '@/foundation/i18n';
import type { UnfinishedSave } from '../state/types';
import { unfinishedIn } from '../state/unfinishedIn';

/** Says what is missing if a save has stored the record, but not all changes of its files. */
export function unfinishedText({ madeId, keepsRemoved }: Partial<UnfinishedSave>) {
  if (madeId === undefined) return undefined;
  return t(keepsRemoved ? 'healthRecords:filesNotRemoved' : 'healthRecords:savedWithoutFiles');
}

export function saveFailureText(failure: unknown) {
  const { unreadableFile } = unfinishedIn(failure);
  if (isObjection(failure)) return failureText(failure);
  return unreadableFile
    ? aboutFile(unreadableFile, 'Generic:fileUnreadable')
    : t('OnboardingWizard:somethingWentWrong');
}
