import type { View } from 'react-native';

export const FILE_NAME = 'vireta';

const load = () => import('react-native-view-shot');
// An iPhone's usual way gives a blank picture of a long view, and calls that a success.
const JPEG = { format: 'jpg', quality: 0.9, useRenderInContext: true } as const;

export const captureAsAddress = async (view: View) =>
  (await load()).captureRef(view, { ...JPEG, result: 'data-uri' });

/** Takes a picture and gives its file to `take`. Afterwards the file is deleted. */
export async function captureAsFile(view: View, take: (uri: string) => Promise<unknown>) {
  const { captureRef, releaseCapture } = await load();
  const path = await captureRef(view, { ...JPEG, result: 'tmpfile' });
  try {
    // An iPhone gives a bare path.
    await take(path.startsWith('/') ? `file://${path}` : path);
  } finally {
    releaseCapture(path);
  }
}
