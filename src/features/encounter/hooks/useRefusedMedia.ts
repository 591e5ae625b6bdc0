import { useEffect, useRef } from 'react';
import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import { isRefused } from '@/platform/callPermissions';

const refusedMedia = async () =>
  [
    (await isRefused('microphone')) && t('encounterScr:allowAudioMessage'),
    (await isRefused('camera')) && t('encounterScr:allowVideoMessage'),
  ].filter(Boolean);

/** Tells the user once why the other person does not see or hear him. The call goes on all the same. */
export function useRefusedMedia(isMeeting: boolean) {
  const isTold = useRef(false);
  useEffect(() => {
    if (!isMeeting || isTold.current) return;
    // The phone's answer can come after the call.
    let isOver = false;
    refusedMedia()
      .then((refused) => {
        if (isOver) return;
        isTold.current = true;
        if (refused.length > 0)
          alert(t('encounterScr:grantPermission'), refused.join('\n'), [{ text: t('changePhone:ok') }]);
      })
      .catch(() => {});
    return () => void (isOver = true);
  }, [isMeeting]);
}
