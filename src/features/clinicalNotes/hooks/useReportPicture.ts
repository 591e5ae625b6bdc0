import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { t, type TranslationKey } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { snapshot } from '@/platform/snapshot';

type Action = 'share' | 'save';

/** Shares or saves a picture of the view that has `area` as its `ref`. */
export function useReportPicture(message: string) {
  const area = useRef<View>(null);
  const [underWay, setUnderWay] = useState<Action>();
  useEffect(() => snapshot.forgetShared, []);

  async function run(action: Action, failure: TranslationKey, take: (view: View) => Promise<void>) {
    if (!area.current) return;
    setUnderWay(action);
    await take(area.current).catch(() => showToast('error', t(failure)));
    setUnderWay(undefined);
  }

  return {
    area,
    underWay,
    share: () =>
      run('share', 'AppointmentDetails:reportNotShared', (view) =>
        snapshot.share(view, { title: t('AppointmentDetails:visitReport'), message }),
      ),
    save: () =>
      run('save', 'AppointmentDetails:reportNotSaved', async (view) => {
        if ((await snapshot.save(view)) === 'saved')
          showToast('success', t('AppointmentDetails:reportSaved'));
        else showToast('error', t('AppointmentDetails:savingRefused'));
      }),
  };
}
