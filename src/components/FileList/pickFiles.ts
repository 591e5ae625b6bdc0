import { t } from '@/foundation/i18n';
import { documentPicker, type PickedFile } from '@/platform/documentPicker';
import { showToast } from '../Toast';

const MAX_BYTES = 20 * 1024 * 1024;

async function faultOf(file: PickedFile) {
  const size = await documentPicker.sizeOf(file).catch(() => undefined);
  if (size === undefined) return t('Generic:fileUnreadable');
  if (size === 0) return t('Generic:fileEmpty');
  return size > MAX_BYTES ? t('Generic:fileTooLarge') : undefined;
}

/**
 * The chosen files that can be uploaded; the user is told of the others by name. Resolves with nothing when
 * the user leaves, and rejects when the picker itself fails.
 */
export async function pickFiles(types?: string[]): Promise<PickedFile[] | undefined> {
  const picked = await documentPicker.pick(types);
  if (!picked) return undefined;
  const faults = await Promise.all(picked.map(faultOf));
  // The name is isolated, or a Latin one would turn an Arabic line round.
  const lines = picked.flatMap(({ name }, place) =>
    faults[place] ? `\u2068${name}\u2069: ${faults[place]}` : [],
  );
  if (lines.length > 0) showToast('error', lines.join('\n'));
  return picked.filter((_, place) => !faults[place]);
}
