import type { Device } from '../native/Device';
import { measuring } from '../native/fabric';
import type { View } from '../native/View';

interface Animation {
  toValue?: number;
  iterations?: number;
  frames?: number[];
}

const SPRING_MS = 300;

/** The modules that React Native draws, schedules and animates with. */
export function playRenderer({ clock, screen, uncaught }: Device) {
  let rootHandle: unknown;
  const endings = new Map<number, number>();

  const animated = {
    startAnimatingNode(id: number, _node: number, animation: Animation, onEnd: (result: object) => void) {
      const { toValue, iterations, frames } = animation;
      if (iterations === -1) return;
      const end = () => onEnd({ finished: true, value: toValue });
      endings.set(id, clock.after(frames ? (frames.length * 1000) / 60 : SPRING_MS, end));
    },
    stopAnimation: (id: number) => clock.cancel(endings.get(id)),
    getValue: (_node: number, answer: (value: number) => void) => answer(0),
    // Without this method React Native makes its calls one by one.
    queueAndExecuteBatchedOperations: undefined,
  };

  return {
    answers: {
      NativeAnimatedModule: animated,
      NativeAnimatedTurboModule: animated,
      NativeMicrotasksCxx: {
        queueMicrotask: (run: () => void) => void Promise.resolve().then(run).catch(uncaught),
      },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (run: (deadline: object) => void) =>
          clock.after(1, () => run({ timeRemaining: () => 9 })),
        cancelIdleCallback: clock.cancel,
      },
      NativeDOMCxx: {
        ...measuring,
        linkRootNode(tag: number, handle: unknown): View {
          rootHandle = handle;
          return { tag, name: 'RootView', props: {}, handle, children: [] };
        },
        isConnected: ({ tag }: View) => screen.mounted.has(tag),
        getParentNode: ({ tag }: View) => screen.mounted.get(tag)?.parent?.handle ?? rootHandle,
        getChildNodes: ({ children }: View) => children.map(({ handle }) => handle),
        getTagName: ({ name }: View) => `RN:${name}`,
      },
      RNCSafeAreaContext: { initialWindowMetrics: null },
    },
  };
}
