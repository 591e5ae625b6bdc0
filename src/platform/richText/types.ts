import type { ReactNode, Ref } from 'react';

export type Format = 'bold' | 'italic' | 'underline' | 'bulletList' | 'numberedList';
export type FormatStates = Partial<Record<Format, { isActive: boolean; isBlocking: boolean }>>;

export interface RichTextHandle {
  blur(): void;
  toggle(format: Format): void;
  /** Puts the picture at the caret. */
  insertPicture(address: string, size: { width: number; height: number }): void;
}

/** Turns a browser's clipboard into HTML like that of `initialHtml`. Phones paste by their own rules. */
export type ReadPasted = (html: string, plain: string) => string;

export interface RichTextInputProps {
  ref: Ref<RichTextHandle>;
  /** What a screen reader calls the field. */
  label: string;
  /** Read only when the editor opens. An iPhone understands no entities in it but those of &, < and >. */
  initialHtml: string;
  /** Gets the whole content, in each platform's own kind of HTML. Not called before the user has begun to edit. */
  onChange: (html: string) => void;
  onFormats: (states: FormatStates) => void;
  readPasted: ReadPasted;
}

export interface FrameProps {
  label: string;
  readPasted: ReadPasted;
  children: ReactNode;
}
