import { AccessibilityInfo } from 'react-native';

const { announceForAccessibility } = AccessibilityInfo;
// A browser has no such method.
const { announceForAccessibilityWithOptions = announceForAccessibility } = AccessibilityInfo;
const MOMENT_MS = 100;
const TITLE_MS = 1500;
const waiting = new Set<string>();
let title = '';
let titleUntil = 0;

function sayAll() {
  const text = [...new Set(title ? [title, ...waiting] : waiting)].join('\n');
  if (title) titleUntil = performance.now() + TITLE_MS;
  // A title must not cut off the name of the control that has just got the focus, nor may a text that follows
  // cut off the title. So these wait until the screen reader has finished speaking.
  if (performance.now() < titleUntil) announceForAccessibilityWithOptions(text, { queue: true });
  else announceForAccessibility(text);
  waiting.clear();
  title = '';
}

/**
 * Has a phone's screen reader say this text. In a browser it reads alerts by itself. On a phone each announcement
 * cuts off the one before it, so we join what comes up in one moment.
 */
export function announce(text: string) {
  if (waiting.size === 0) setTimeout(sayAll, MOMENT_MS);
  waiting.add(text);
}

/** Says the title of a page or step that has just opened, before the texts that come up with it. */
export function announceTitle(text: string) {
  announce(text);
  title = text;
}
