import { t } from '../i18n';
import { holdsAllOf } from './holdsAllOf';

type Members = Record<string, unknown>;

/** Thrown in place of sending: a text that was edited here is another one on the server by now. */
export interface ChangedMeanwhile<Stored> {
  message: string;
  storedMeanwhile: Stored;
}

export const changedMeanwhile = <Stored>(storedMeanwhile: Stored): ChangedMeanwhile<Stored> => ({
  message: t('Generic:changedMeanwhile'),
  storedMeanwhile,
});

/** What the server holds in place of the text that was opened, if that is why a write was not sent. */
export const storedMeanwhile = (failure: unknown) =>
  (failure as Partial<ChangedMeanwhile<unknown>> | null)?.storedMeanwhile;

/** Two texts of which only the writer can say what holds. */
export const bothTexts = (stored: string, typed: string) => `${stored}\n\n${typed}`;

export const isConflict = (sent: unknown, opened: unknown, stored: unknown) =>
  !holdsAllOf(opened, sent) && !holdsAllOf(stored, sent) && !holdsAllOf(stored, opened);

/** With the same members, where the record is sent with fewer than it has. */
function inShapeOf(sent: unknown, stored: unknown) {
  if (typeof sent !== 'object' || !sent || Array.isArray(sent) || typeof stored !== 'object' || !stored)
    return stored;
  return Object.fromEntries(Object.keys(sent).map((key) => [key, (stored as Members)[key]]));
}

/**
 * For a record that goes out whole: what was edited since it was `opened` lies over what the server holds now.
 * `texts` names the members that are never replaced unread.
 */
export function laidOver<Sent extends object>(
  sent: Sent,
  { opened, stored, texts = [] }: { opened: object; stored: object; texts?: string[] },
): Sent {
  const [before, now] = [opened as Members, stored as Members];
  const all = Object.entries(sent);
  if (all.some(([key, value]) => texts.includes(key) && isConflict(value, before[key], now[key])))
    throw changedMeanwhile(stored);
  return Object.fromEntries(
    all.map(([key, value]) => [
      key,
      holdsAllOf(before[key], value) && key in now ? inShapeOf(value, now[key]) : value,
    ]),
  ) as Sent;
}
