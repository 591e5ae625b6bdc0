import type { View } from 'react-native';

/** Takes pictures of a view, including what is scrolled out of sight. Each call takes a new one, or throws. */
export interface Snapshot {
  /** Leaving the share sheet is no failure. */
  share(view: View, words: { title: string; message: string }): Promise<void>;
  /** Saves the picture among the phone's photos. "refused": the user does not allow it. */
  save(view: View): Promise<'saved' | 'refused'>;
  /** Deletes the copy that another app had to be able to read after `share`. Never throws. */
  forgetShared(): void;
}
