import { alert } from '@/platform/alert';
import { device } from '@/platform/device';
import { latestStoreVersion } from '@/platform/storeVersion';
import { BuildConfig } from '../config/BuildConfig';
import { t } from '../i18n';
import { openStorePage } from './openStorePage';

function isOlder(version: string, other: string) {
  const [ours, theirs] = [version.split('.'), other.split('.')];
  const gaps = Array.from(
    { length: Math.max(ours.length, theirs.length) },
    (_, place) => Number(ours[place] ?? 0) - Number(theirs[place] ?? 0),
  );
  return (gaps.find((gap) => gap !== 0) ?? 0) < 0;
}

/** In production, insists on an update when the store has a newer version. */
export async function checkStoreVersion() {
  if (BuildConfig.environment !== 'Production') return;
  const latest = await latestStoreVersion().catch(() => undefined);
  if (!latest || !isOlder(device.appVersion, latest)) return;
  alert(
    t('UpdateModal:update'),
    t('UpdateModal:updateMsg'),
    [{ text: t('UpdateModal:updateNow'), onPress: openStorePage }],
    { cancelable: false },
  );
}
