import type { View } from 'react-native';

/** A picture of a view, with what is scrolled out of sight. Each call takes a new one, and throws when it fails. */
export interface Snapshot {
  /** Leaving the share sheet is no failure. */
  share(view: View, words: { title: string; message: string }): Promise<void>;
  /** Among the phone's photos. "refused": the user does not allow it. */
  save(view: View): Promise<'saved' | 'refused'>;
  /** Deletes the copy that another app had to be able to read after `share`. Never throws. */
  forgetShared(): void;
}
