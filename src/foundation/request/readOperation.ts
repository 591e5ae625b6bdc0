import type { UnknownAction } from 'redux';
import {
  operation,
  type Declaration,
  type NoneRenamed,
  type Operation,
  type RequestSliceState,
  type Run,
} from './operation';
import type { SlicePart, Step } from './requestSlice';

export type About = string | number;

/** How a read stands. It is kept apart from the slice's flags, which a toggle or a neighbour may clear. */
export interface Progress {
  /** Null until something is asked for. */
  about: About | null;
  status: 'loading' | 'answered' | 'failed';
  /** The data field holds an answer about this. */
  hasData: boolean;
  /** A write has changed what is held, or may have. "due": nobody has asked again yet. */
  outdated: false | 'due' | 'askedAgain';
}

/** What a screen sees of a read. All is empty while the slice is about something else. */
export interface Held<Data> {
  data: Data | null;
  loading: boolean;
  failed: boolean;
  outdated: boolean;
  /** Nobody has asked for this since it was last changed, reset or pushed out. */
  isDue: boolean;
}

export interface Read<Payload, Data, Slice> {
  types: { request: string };
  about(payload: Payload): About;
  held(slice: Slice, payload: Payload): Held<Data>;
  /** Has whichever screen shows it read it again, at once or when it is next in view. */
  outdated(): UnknownAction;
}

export type ProgressField<Field extends string> = Record<`${Field}Progress`, Progress>;

const UNASKED: Progress = { about: null, status: 'answered', hasData: false, outdated: false };

/** A read that knows what it is about, so that no screen gets the data, loading or failure of another record. */
export function readOperation<
  const Field extends string,
  Payload = void,
  Data = unknown,
  const Suffix extends string = '',
  const First extends boolean = true,
  const Fields extends Record<string, string> = NoneRenamed,
>(
  declaration: Declaration<Field, Suffix, First, Fields> & {
    run: Run<Payload, Data>;
    /** Which record is asked for, where not all of the payload counts. */
    about?: (payload: NoInfer<Payload>) => About;
  },
): Operation<Payload, Data, RequestSliceState<Field, Suffix, First, Fields, Data> & ProgressField<Field>> &
  Read<Payload, Data, ProgressField<Field> & Record<Field, Data | null>> & {
    /** For a slice that writes its flags and its data by hand: `requestSlice([read.progress], …)`. */
    progress: SlicePart<ProgressField<Field>>;
  } {
  const { field, type, about = (payload) => JSON.stringify(payload) ?? '' } = declaration;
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
  const progress = {
    initial: { [key]: UNASKED } as ProgressField<Field>,
    steps: [
      step(types.request, (held, action) =>
        isAboutOther(held, action)
          ? { ...UNASKED, about: about(action.payload as Payload), status: 'loading' }
          : { status: 'loading', outdated: held.outdated && 'askedAgain' },
      ),
      step(types.success, (held) => ({
        // An answer can be handed in unasked, as a saved profile is.
        about: held.about ?? '',
        status: 'answered',
        hasData: true,
        outdated: held.outdated === 'due' && 'due',
      })),
      step(types.failure, (held) => held.status === 'loading' && { status: 'failed' }),
      step(types.toggle, (_, action) => action.unsent === type && { status: 'failed' }),
      step(types.reset, () => UNASKED),
      step(outdatedType, () => ({ outdated: 'due' })),
    ],
  };
  const dropOther: Step = [
    types.request,
    (action, slice) => (isAboutOther(progressIn(slice), action) ? { [field]: null } : {}),
  ];

  return {
    ...read,
    initial: { ...read.initial, ...progress.initial },
    steps: [...read.steps, dropOther, ...progress.steps],
    progress,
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
        // An answer that left nothing to show must not look like a loader without end.
        failed: held.status === 'failed' || (held.status === 'answered' && data === null),
        outdated: !!held.outdated,
        isDue: held.outdated === 'due',
      };
    },
  };
}
