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
  // A title waits for the control that takes over the focus, and a tour that begins on the page waits for the title.
  if (performance.now() < titleUntil) announceForAccessibilityWithOptions(text, { queue: true });
  else announceForAccessibility(text);
  waiting.clear();
  title = '';
}

/**
 * Has a phone's screen reader say this; a browser's reads out by itself what has the role of an alert. A phone's drops
 * what it was saying for the next announcement, so what comes up in one moment is said in one.
 */
export function announce(text: string) {
  if (waiting.size === 0) setTimeout(sayAll, MOMENT_MS);
  waiting.add(text);
}

/** The title of what shows now is said before all that comes up with it. */
export function announceTitle(text: string) {
  announce(text);
  title = text;
}
