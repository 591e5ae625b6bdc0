import type { ReactNode, Ref } from 'react';

export type Format = 'bold' | 'italic' | 'underline' | 'bulletList' | 'numberedList';
export type FormatStates = Partial<Record<Format, { isActive: boolean; isBlocking: boolean }>>;

export interface RichTextHandle {
  blur(): void;
  toggle(format: Format): void;
  /** At the caret. */
  insertPicture(address: string, size: { width: number; height: number }): void;
}

/** What a browser has on its clipboard, as `initialHtml` is written. Phones paste by their own rules. */
export type ReadPasted = (html: string, plain: string) => string;

export interface RichTextInputProps {
  ref: Ref<RichTextHandle>;
  /** What a screen reader calls it. */
  label: string;
  /** Read once. An iPhone understands no entity in it but those of &, < and >. */
  initialHtml: string;
  /** The whole content, in each platform's own dialect. Not called before the user has begun. */
  onChange: (html: string) => void;
  onFormats: (states: FormatStates) => void;
  readPasted: ReadPasted;
}

export interface FrameProps {
  label: string;
  readPasted: ReadPasted;
  children: ReactNode;
}
