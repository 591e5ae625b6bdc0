/*
 * Reads picked files by fetching their `uri`. Even `sizeOf` loads the whole content to measure it.
 */
import { pick } from './pick';
import type { DocumentPicker, PickedFile } from './types';

export type { PickedFile };

const contentOf = async ({ uri }: PickedFile) => (await fetch(uri)).blob();

export const documentPicker: DocumentPicker = {
  pick,
  sizeOf: async (file) => (await contentOf(file)).size,
  contentOf,
  // A browser makes no copies.
  forgetPicked() {},
};
