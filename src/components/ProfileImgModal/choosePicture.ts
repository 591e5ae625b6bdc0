import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { pickImage } from '@/platform/imagePicker';
import type { ImageSource } from '@/platform/imagePicker/types';

export interface Picture {
  file: File;
  path: string;
}

const SIZE = { width: 300, height: 300 };
const PICKER_FAILED = { gallery: 'Error in image picking: ', camera: 'Error in image capturing: ' };

async function read(path: string): Promise<Picture | undefined> {
  try {
    const bytes = await (await fetch(path)).blob();
    if (bytes.size === 0) return undefined;
    // A phone uploads a file under the file's own type, not the request's. The upload address is signed for a JPEG.
    return { file: new File([bytes], 'photo.jpg', { type: 'image/jpeg' }), path };
  } catch {
    return undefined;
  }
}

/** Lets the user choose or take a picture. Gives nothing if he leaves. A toast says if it cannot be used. */
export async function choosePicture(source: ImageSource, anyShape?: boolean): Promise<Picture | undefined> {
  const result = await pickImage(source, { ...SIZE, anyShape }).catch((error: unknown) => {
    console.warn(PICKER_FAILED[source], error);
    return { outcome: 'left' } as const;
  });
  if (result.outcome === 'left') return undefined;

  const picture = result.outcome === 'picked' ? await read(result.path) : undefined;
  if (!picture)
    showToast(
      'error',
      t(result.outcome === 'cameraRefused' ? 'Generic:cameraRefused' : 'Generic:unreadablePicture'),
    );
  return picture;
}
