import { cropFor } from './cropFor';
import type { ImageSource, PickImage } from './types';

async function chooseFile(source: ImageSource) {
  const input = Object.assign(document.createElement('input'), {
    type: 'file',
    accept: 'image/*',
    hidden: true,
  });
  if (source === 'camera') input.setAttribute('capture', 'user');
  // The browser may throw away an input that is not on the page, and the choice with it.
  document.body.append(input);
  const file = await new Promise<File | undefined>((resolve) => {
    input.onchange = input.oncancel = () => resolve(input.files?.[0]);
    input.click();
  });
  input.remove();
  return file;
}

/** In place of a phone's crop screen, the middle of the picture is taken. */
export const pickImage: PickImage = async (source, frame) => {
  const file = await chooseFile(source);
  if (!file) return { outcome: 'left' };

  const picture = await createImageBitmap(file).catch(() => undefined);
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d');
  if (!picture || !pen) return { outcome: 'unreadable' };

  const { part, size } = cropFor(picture, frame);
  Object.assign(canvas, size);
  // Transparent parts would turn black in a JPEG.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, size.width, size.height);
  pen.drawImage(picture, part.originX, part.originY, part.width, part.height, 0, 0, size.width, size.height);
  return { outcome: 'picked', path: canvas.toDataURL('image/jpeg', 0.9) };
};
