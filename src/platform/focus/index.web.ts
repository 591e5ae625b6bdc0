import { COLORS } from '@/foundation/theme';
import type { Focus } from './types';

// Dark outside and white inside, so that one of the two always shows. Text fields colour their own border.
const RING = `
  :focus-visible:not(input, textarea) {
    outline: 2px solid ${COLORS.SECONDARY};
    outline-offset: 2px;
    box-shadow: 0 0 0 2px ${COLORS.WHITE};
  }
  :is(#root, [role='heading']):focus-visible { outline: none; box-shadow: none; }
`;

const shows = (element: Element) => element.checkVisibility() && !element.closest('[inert]');

export const focus: Focus = {
  installRing() {
    document.head.append(Object.assign(document.createElement('style'), { textContent: RING }));
  },
  moveToPage() {
    const holder = document.activeElement;
    if (holder?.closest('input, textarea, [aria-modal]') && shows(holder)) return;
    const headings = [...document.querySelectorAll<HTMLElement>('#root [role=heading]')];
    const top = headings.find(shows) ?? document.getElementById('root');
    top?.setAttribute('tabindex', '-1');
    top?.focus({ preventScroll: true });
  },
  returnTo(field) {
    // After a touch this would bring up a phone's keyboard.
    if (document.activeElement?.matches(':focus-visible')) field?.focus();
  },
  outOfReach: (inert) => ({ inert }),
};
