import type { Focus } from './types';

// A phone draws its own ring, detaches hidden pages, and starts from the top when the focused control has gone.
export const focus: Focus = {
  installRing() {},
  moveToPage() {},
  returnTo() {},
  outOfReach: () => undefined,
};
