import type { FrameProps } from './types';

/** A phone's surface takes its label itself, and gives each paragraph its own direction. */
export const Frame = ({ children }: FrameProps) => children;
