import { aboutFile } from '@/components/FileList/aboutFile';
import { t } from '@/foundation/i18n';
import { unfinishedIn } from '../state/unfinishedIn';

export function saveFailureText(failure: unknown) {
  const { unreadableFile } = unfinishedIn(failure);
  return unreadableFile
    ? aboutFile(unreadableFile, 'Generic:fileUnreadable')
    : t('OnboardingWizard:somethingWentWrong');
}
