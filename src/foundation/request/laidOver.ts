import { objection } from '../api/failure';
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

/** Thrown in place of sending: the record is gone. Unless `message` says otherwise, another save is to add it anew. */
export const deletedMeanwhile = (message = t('Generic:deletedMeanwhile')) => ({
  ...objection(message),
  isDeletedMeanwhile: true,
});

export const isDeletedMeanwhile = (failure: unknown) =>
  !!(failure as Partial<ReturnType<typeof deletedMeanwhile>> | null)?.isDeletedMeanwhile;

/** Two texts of which only the writer can say what holds. */
export const bothTexts = (stored: string, typed: string) => [stored, typed].filter(Boolean).join('\n\n');

const isSame = (one: unknown, other: unknown) => holdsAllOf(one, other) && holdsAllOf(other, one);

export const isConflict = (sent: unknown, opened: unknown, stored: unknown) =>
  !holdsAllOf(opened, sent) && !holdsAllOf(stored, sent) && !holdsAllOf(stored, opened);

/** The members that differ from what would have gone out without an edit. */
export const editedIn = <Sent extends object>(sent: Sent, opened: object) =>
  Object.fromEntries(
    Object.entries(sent).filter(([key, value]) => !holdsAllOf((opened as Members)[key], value)),
  ) as Partial<Sent>;

/** With the same members, where the record is sent with fewer than it has. */
function inShapeOf(sent: unknown, stored: unknown) {
  if (typeof sent !== 'object' || !sent || Array.isArray(sent) || typeof stored !== 'object' || !stored)
    return stored;
  return Object.fromEntries(Object.keys(sent).map((key) => [key, (stored as Members)[key]]));
}

interface Versions {
  /** What would have gone out without an edit. */
  opened: object;
  /** The record from which that was made, where they differ. */
  record?: object;
  /** What the server holds now. */
  stored: object | undefined;
  /** The members that are never replaced unread. */
  texts?: string[];
}

/** For a record that goes out whole: what was edited lies over what the server holds now. */
export function laidOver<Sent extends object>(
  sent: Sent,
  { opened, record = opened, stored, texts = [] }: Versions,
): Sent {
  if (!stored) throw deletedMeanwhile();
  const [before, had, now] = [opened, record, stored] as Members[] as [Members, Members, Members];
  const edited = editedIn(sent, opened);
  for (const name of texts)
    if (name in edited && isConflict(sent[name as keyof Sent], before[name], now[name]))
      throw changedMeanwhile(stored);

  /** What nobody has changed goes out as it would have: a server may leave out what is empty, or ours to name. */
  const unedited = ([key, value]: [string, unknown]) =>
    isSame(had[key], now[key]) ? value : inShapeOf(value, now[key] ?? null);
  return Object.fromEntries(
    Object.entries(sent).map((member) => [member[0], member[0] in edited ? member[1] : unedited(member)]),
  ) as Sent;
}
