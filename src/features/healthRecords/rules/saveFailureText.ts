import { aboutFile } from '@/components/FileList/aboutFile';
import { failureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { isDeletedMeanwhile } from '@/foundation/request';
import { unfinishedIn } from '../state/unfinishedIn';

export function saveFailureText(failure: unknown) {
  const { unreadableFile } = unfinishedIn(failure);
  if (isDeletedMeanwhile(failure)) return failureText(failure);
  return unreadableFile
    ? aboutFile(unreadableFile, 'Generic:fileUnreadable')
    : t('OnboardingWizard:somethingWentWrong');
}
