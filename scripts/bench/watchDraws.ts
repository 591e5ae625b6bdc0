/** React's own record of a component, as its developer tools read it. */
interface Fiber {
  type: unknown;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

const PERFORMED_WORK = 1;
const isComponent = ({ type }: Fiber) => !!type && typeof type !== 'string';

/** Counts the components that React draws. React looks for the hook among the globals, and only as it loads. */
export function watchDraws() {
  let counts = { first: 0, again: 0 };

  function follow(fiber: Fiber, before: Fiber | null) {
    if (isComponent(fiber) && fiber.flags & PERFORMED_WORK) counts[before ? 'again' : 'first']++;
    // React left this part alone if the children are the very same objects.
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) follow(child, before && child.alternate);
  }

  return {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      renderers: new Map(),
      checkDCE() {},
      inject: () => 1,
      onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => follow(current, current.alternate),
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
    },
    /** Gives what was counted since the last call. */
    take() {
      const counted = counts;
      counts = { first: 0, again: 0 };
      return counted;
    },
  };
}
