export type ImageSource = 'gallery' | 'camera';

export interface Size {
  width: number;
  height: number;
}

/** The size to make a picture. With `anyShape` it keeps its own proportions within that size, as a document must. */
export type Frame = Size & { anyShape?: boolean };

export type PickResult =
  /** `path` is that of a local JPEG, whose bytes `fetch` reads. */
  { outcome: 'picked'; path: string } | { outcome: 'left' | 'cameraRefused' | 'unreadable' };

/** Lets the user choose or take a picture and crops it to `frame`. It rejects when the picker itself fails. */
export type PickImage = (source: ImageSource, frame: Frame) => Promise<PickResult>;
