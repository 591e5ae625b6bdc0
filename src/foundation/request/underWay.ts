import type { Operation } from './operation';
import type { SlicePart, Step } from './requestSlice';

/** Adds a flag that is true from a request of any of these writes, whichever screen sends it, to the next outcome. */
export function underWay<const Field extends string>(
  field: Field,
  ...writes: Pick<Operation<never, unknown>, 'types'>[]
): SlicePart<Record<Field, boolean>> {
  const flag = (value: boolean) => ({ [field]: value }) as Record<Field, boolean>;
  const steps = writes.flatMap(({ types: { request, ...ends } }): Step[] => [
    [request, () => flag(true)],
    ...Object.values(ends).map((end): Step => [end, () => flag(false)]),
  ]);
  return { initial: flag(false), steps };
}
