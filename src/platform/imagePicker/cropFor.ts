import type { Frame, Size } from './types';

/** The part of `picture` to take, and the size to give it. A fixed shape takes the largest part from the middle. */
export function cropFor(picture: Size, frame: Frame) {
  const scales = [picture.width / frame.width, picture.height / frame.height];
  const scale = frame.anyShape ? Math.max(...scales) : Math.min(...scales);
  const width = Math.min(picture.width, Math.round(frame.width * scale));
  const height = Math.min(picture.height, Math.round(frame.height * scale));
  return {
    part: {
      originX: Math.floor((picture.width - width) / 2),
      originY: Math.floor((picture.height - height) / 2),
      width,
      height,
    },
    size: { width: Math.round(width / scale), height: Math.round(height / scale) },
  };
}
