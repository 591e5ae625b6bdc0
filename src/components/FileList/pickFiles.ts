import { showToast } from '@/foundation/toast/toastState';
import { documentPicker, type PickedFile } from '@/platform/documentPicker';
import { aboutFile } from './aboutFile';

const MAX_BYTES = 20 * 1024 * 1024;

async function refusalOf(file: PickedFile) {
  const size = await documentPicker.sizeOf(file).catch(() => undefined);
  if (size === undefined) return aboutFile(file.name, 'Generic:fileUnreadable');
  if (size === 0) return aboutFile(file.name, 'Generic:fileEmpty');
  return size > MAX_BYTES ? aboutFile(file.name, 'Generic:fileTooLarge') : undefined;
}

/**
 * Lets the user pick files, and gives those that can be uploaded; a toast names the others. Resolves with
 * undefined when the user leaves the picker, and rejects when the picker itself fails.
 */
export async function pickFiles(types?: string[], multiple?: boolean): Promise<PickedFile[] | undefined> {
  const picked = await documentPicker.pick(types, multiple);
  if (!picked) return undefined;
  const refusals = await Promise.all(picked.map(refusalOf));
  if (refusals.some(Boolean)) showToast('error', refusals.filter(Boolean).join('\n'));
  return picked.filter((_, place) => !refusals[place]);
}
