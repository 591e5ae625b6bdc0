import type { Phone } from './Phone';

/** Picks a picture in the open dialog, and waits for its preview. The app's icon serves as the photo. */
export async function pickPicture(phone: Phone, source: 'gallery' | 'camera') {
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.press(`settingsScreen:${source}`);
  await (await chooser).setFiles('native/icon.png');
  await phone.see('settingsScreen:retry');
}
