export type ImageSource = 'gallery' | 'camera';

export type PickResult =
  /** `path` is that of a local JPEG, whose bytes `fetch` reads. */
  { outcome: 'picked'; path: string } | { outcome: 'left' | 'cameraRefused' | 'unreadable' };

/** Lets the user choose or take a picture and crops it to `size`. It rejects when the picker itself fails. */
export type PickImage = (source: ImageSource, size: { width: number; height: number }) => Promise<PickResult>;
