import type { UnknownAction } from 'redux';
import { operation, type Declaration, type Operation } from './operation';
import type { SlicePart, Step } from './requestSlice';

export type About = string | number;

/** How a read stands. */
export interface Progress {
  /** What the last request was about; null before the first one. */
  about: About | null;
  status: 'loading' | 'answered' | 'failed';
  /** Whether the slice holds an answer about the same thing. */
  hasData: boolean;
  /** What the last failed request has thrown. */
  failure?: unknown;
  /** Whether a write may have changed the data since it was read. "due": nobody has asked for it again yet. */
  outdated: false | 'due' | 'askedAgain';
}

/** What a screen sees of a read. While the slice is about another record, it sees none of that one's state. */
export interface Held<Data> {
  data: Data | null;
  loading: boolean;
  failed: boolean;
  failure?: unknown;
  outdated: boolean;
  /** Nobody has asked for this yet, or not since it was changed, reset or replaced by another record. */
  isDue: boolean;
}

export interface Read<Payload, Data, Slice> {
  types: { request: string };
  about(payload: Payload): About;
  held(slice: Slice, payload: Payload): Held<Data>;
  /** For a list: the payload that reads it again as far as its reader has come. */
  again?(slice: Slice, payload: Payload): Payload;
  /** Marks the data as outdated. The screen that shows it reads it again, at once or when it is next in view. */
  outdated(): UnknownAction;
}

type ProgressField<Field extends string> = Record<`${Field}Progress`, Progress>;

const UNASKED: Progress = { about: null, status: 'answered', hasData: false, outdated: false };

/** The fields of a slice for the answer, and for how the read stands. */
export type HeldFields<Field extends string, Data> = Record<Field, Data | null> & ProgressField<Field>;

/** Declares a read that knows which record it is about. So no screen gets the data, loading or failure of another. */
export function readOperation<const Field extends string, Payload = void, Data = unknown>(
  declaration: Declaration<Payload, Data> & {
    /** The member of the slice that holds the answer. */
    field: Field;
    /** Which record a payload asks for, if not all of the payload counts. */
    about?: (payload: NoInfer<Payload>) => About;
  },
): Operation<Payload, Data> &
  Read<Payload, Data, HeldFields<Field, Data>> &
  SlicePart<HeldFields<Field, Data>> {
  const { field, type, spreadsAnswer, about = (payload) => JSON.stringify(payload) ?? '' } = declaration;
  const read = operation(declaration);
  const { types } = read;
  const outdatedType = `${type}_OUTDATED`;
  const key = `${field}Progress`;
  const progressIn = (slice: Record<string, unknown>) => slice[key] as Progress;
  const isAboutOther = (held: Progress, action: UnknownAction) =>
    held.about !== about(action.payload as Payload);

  const step = (
    on: string,
    change: (held: Progress, action: UnknownAction) => Partial<Progress> | false,
  ): Step => [
    on,
    (action, slice) => {
      const changed = change(progressIn(slice), action);
      return changed ? { [key]: { ...progressIn(slice), ...changed } } : {};
    },
  ];
  const steps: Step[] = [
    [types.success, ({ type: _, ...answer }) => ({ [field]: spreadsAnswer ? answer : answer.payload })],
    [types.reset, () => ({ [field]: null })],
    [types.request, (action, slice) => (isAboutOther(progressIn(slice), action) ? { [field]: null } : {})],
    step(types.request, (held, action) =>
      isAboutOther(held, action)
        ? { ...UNASKED, about: about(action.payload as Payload), status: 'loading' }
        : { status: 'loading', outdated: held.outdated && 'askedAgain' },
    ),
    step(types.success, (held) => ({
      // An answer can come without a request, as when a profile is saved. It belongs to a read without a payload.
      about: held.about ?? '',
      status: 'answered',
      hasData: true,
      outdated: held.outdated === 'due' && 'due',
    })),
    step(
      types.failure,
      (held, action) => held.status === 'loading' && { status: 'failed', failure: action[read.failureIn] },
    ),
    step(types.toggle, (_, action) => action.unsent === type && { status: 'failed' }),
    step(types.reset, () => UNASKED),
    step(outdatedType, () => ({ outdated: 'due' })),
  ];

  return {
    ...read,
    initial: { [field]: null, [key]: UNASKED } as HeldFields<Field, Data>,
    steps,
    about,
    outdated: () => ({ type: outdatedType }),
    held(slice, payload) {
      const held = progressIn(slice);
      if (held.about !== about(payload))
        return { data: null, loading: false, failed: false, outdated: false, isDue: true };
      const data = held.hasData ? (slice[field] as Data | null) : null;
      return {
        data,
        loading: held.status === 'loading',
        // An answer without data counts as failed, or the page would show a loader without end.
        failed: held.status === 'failed' || (held.status === 'answered' && data === null),
        failure: held.failure,
        outdated: !!held.outdated,
        isDue: held.outdated === 'due',
      };
    },
  };
}
