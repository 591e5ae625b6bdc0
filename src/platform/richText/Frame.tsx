import type { FrameProps } from './types';

/** On a phone the editor needs no frame: it takes the label itself, and gives each paragraph its own direction. */
export const Frame = ({ children }: FrameProps) => children;
