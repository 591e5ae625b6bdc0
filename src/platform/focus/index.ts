import { AccessibilityInfo } from 'react-native';
import type { Focus } from './types';

// A phone draws its own ring, detaches hidden pages, and starts from the top when the focused control has gone.
export const focus: Focus = {
  installRing() {},
  moveToPage(title) {
    // Queued, as the control that takes over the focus is read out at the same moment.
    if (title) AccessibilityInfo.announceForAccessibilityWithOptions(title, { queue: true });
  },
  outOfReach: () => undefined,
};
