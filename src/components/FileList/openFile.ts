import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { fileViewer } from '@/platform/fileViewer';

/** Opens a file on this device by its `uri`, or a stored one by its `url`. A toast says if that fails. */
export async function openFile(file: { uri: string; type: string } | { url: string }) {
  const isOpen = await ('url' in file
    ? fileViewer.openStored(file.url)
    : fileViewer.openLocal(file.uri, file.type));
  if (!isOpen) showToast('error', t('Generic:fileNotOpened'));
}
