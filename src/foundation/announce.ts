import { AccessibilityInfo } from 'react-native';

const { announceForAccessibility } = AccessibilityInfo;
const MOMENT_MS = 100;
const waiting = new Set<string>();

function sayAll() {
  announceForAccessibility([...waiting].join('\n'));
  waiting.clear();
}

/**
 * Has a phone's screen reader say this; a browser's reads out by itself what has the role of an alert. A phone's drops
 * what it was saying for the next announcement, so what comes up in one moment is said in one.
 */
export function announce(text: string) {
  if (waiting.size === 0) setTimeout(sayAll, MOMENT_MS);
  waiting.add(text);
}
