import type { Operation } from './operation';
import type { SlicePart, Step } from './requestSlice';

/** A flag that is up from a request of these writes, whichever screen has sent it, until the next outcome of one. */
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
