import { direction } from '../direction';

const ONWARDS = direction.isRTL ? -1 : 1;
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1, ArrowRight: ONWARDS, ArrowLeft: -ONWARDS };
const GROUPS: Record<string, string> = { radio: 'radiogroup', tab: 'tablist' };

/** Moves the focus from a radio or a tab to its neighbour for an arrow key. Gives false for any other key. */
export function moveInGroup(key: string) {
  const from = document.activeElement as HTMLElement;
  const step = STEPS[key];
  const role = from.role ?? '';
  const group = GROUPS[role] && from.closest(`[role=${GROUPS[role]}]`);
  if (!step || !group) return false;

  const members = [...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)];
  const next = members.at((members.indexOf(from) + step) % members.length);
  next?.focus();
  // A radio is chosen by arriving at it. A tab waits for a press, since that takes the focus to its page.
  if (role === 'radio' && next?.ariaChecked !== 'true') next?.click();
  return true;
}
