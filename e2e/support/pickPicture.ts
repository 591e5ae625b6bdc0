import type { Phone } from './Phone';

/** In the open picture dialog, up to its preview. The app's icon stands in for a photo. */
export async function pickPicture(phone: Phone, source: 'gallery' | 'camera') {
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.press(`settingsScreen:${source}`);
  await (await chooser).setFiles('native/icon.png');
  await phone.see('settingsScreen:retry');
}
