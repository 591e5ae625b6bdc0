import { objection } from '../api/failure';
import { t } from '../i18n';
import { holdsAllOf } from './holdsAllOf';

type Members = Record<string, unknown>;

/** Thrown instead of sending a text that was edited here, when somebody else has changed it since it was opened. */
export interface ChangedMeanwhile<Stored> {
  message: string;
  storedMeanwhile: Stored;
}

export const changedMeanwhile = <Stored>(storedMeanwhile: Stored): ChangedMeanwhile<Stored> => ({
  message: t('Generic:changedMeanwhile'),
  storedMeanwhile,
});

/** What the server holds now, if `changedMeanwhile` was thrown. Undefined for any other failure. */
export const storedMeanwhile = (failure: unknown) =>
  (failure as Partial<ChangedMeanwhile<unknown>> | null)?.storedMeanwhile;

/**
 * Thrown instead of sending a change to a record that has been deleted. The default message promises that another
 * save adds the record anew. A form that doesn't do so gives its own `message`.
 */
export const deletedMeanwhile = (message = t('Generic:deletedMeanwhile')) => ({
  ...objection(message),
  isDeletedMeanwhile: true,
});

export const isDeletedMeanwhile = (failure: unknown) =>
  !!(failure as Partial<ReturnType<typeof deletedMeanwhile>> | null)?.isDeletedMeanwhile;

/** The stored text above the typed one. Only the writer can say what is right of each. */
export const bothTexts = (stored: string, typed: string) => [stored, typed].filter(Boolean).join('\n\n');

const isSame = (one: unknown, other: unknown) => holdsAllOf(one, other) && holdsAllOf(other, one);

/** Whether a value was edited here, and has been changed to something else on the server since it was opened. */
export const isConflict = (sent: unknown, opened: unknown, stored: unknown) =>
  !holdsAllOf(opened, sent) && !holdsAllOf(stored, sent) && !holdsAllOf(stored, opened);

/** The members of `sent` that the user has edited. `opened` is what the form would have sent without an edit. */
export const editedIn = <Sent extends object>(sent: Sent, opened: object) =>
  Object.fromEntries(
    Object.entries(sent).filter(([key, value]) => !holdsAllOf((opened as Members)[key], value)),
  ) as Partial<Sent>;

/** The stored value with the members of the sent one alone: some records are sent with fewer than they have. */
function inShapeOf(sent: unknown, stored: unknown) {
  if (typeof sent !== 'object' || !sent || Array.isArray(sent) || typeof stored !== 'object' || !stored)
    return stored;
  return Object.fromEntries(Object.keys(sent).map((key) => [key, (stored as Members)[key]]));
}

interface Versions {
  /** What the form would have sent without an edit. */
  opened: object;
  /** The record as the form found it. Needed only if the form sends it in another shape. */
  record?: object;
  /** What the server holds now, or undefined if the record has been deleted. */
  stored: object | undefined;
  /** The written texts. If one was edited here and changed elsewhere, `changedMeanwhile` is thrown. */
  texts?: string[];
}

/**
 * Gives what to send for a record that goes out whole: the members that were edited here, and all others as the
 * server holds them now. An old copy would undo what was changed elsewhere.
 */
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

  /**
   * A member that nobody has changed goes out as the form has it, not as the server gave it: a server may
   * leave out empty members, and others that it wants from us.
   */
  const unedited = ([key, value]: [string, unknown]) =>
    isSame(had[key], now[key]) ? value : inShapeOf(value, now[key] ?? null);
  return Object.fromEntries(
    Object.entries(sent).map((member) => [member[0], member[0] in edited ? member[1] : unedited(member)]),
  ) as Sent;
}
