import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import { isRefused } from '@/platform/callPermissions';

/** Why the other side does not see or hear this one. The call goes on all the same. */
export async function tellRefusedMedia() {
  const refused = [
    (await isRefused('microphone')) && t('encounterScr:allowAudioMessage'),
    (await isRefused('camera')) && t('encounterScr:allowVideoMessage'),
  ].filter(Boolean);
  if (refused.length > 0)
    alert(t('encounterScr:grantPermission'), refused.join('\n'), [{ text: t('changePhone:ok') }]);
}
