import type { Device } from './Device';
import { frameOf, type View, type ViewProps } from './View';

type Measured = (...numbers: number[]) => void;

const boxOf = (view: View) => Object.values(frameOf(view));

export const measuring = {
  getBoundingClientRect: boxOf,
  measure: (view: View, answer: Measured) => answer(...boxOf(view), 0, 0),
  measureInWindow: (view: View, answer: Measured) => answer(...boxOf(view)),
  measureLayout: (view: View, _within: View, _onFailure: unknown, answer: Measured) => answer(...boxOf(view)),
};

const copyOf = (view: View, props: ViewProps, children: View[]): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});

/** The native half of the renderer. */
export const fabric = ({ screen, fault }: Device, hasView: (name: string) => boolean) => ({
  createNode(tag: number, name: string, _rootTag: number, props: ViewProps | null, handle: unknown): View {
    if (!hasView(name)) fault(`no linked package offers the native view ${name}`);
    return { tag, name, props: props ?? {}, handle, children: [] };
  },
  cloneNodeWithNewChildren: (view: View) => copyOf(view, {}, []),
  cloneNodeWithNewProps: (view: View, props: ViewProps) => copyOf(view, props, [...view.children]),
  cloneNodeWithNewChildrenAndProps: (view: View, props: ViewProps) => copyOf(view, props, []),
  appendChild: (parent: View, child: View) => void parent.children.push(child),
  createChildSet: (): View[] => [],
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  completeRoot: (_rootTag: number, roots: View[]) => screen.show(roots),

  registerEventHandler: (handler: typeof screen.handleEvent) => void (screen.handleEvent = handler),
  findShadowNodeByTag_DEPRECATED: (tag: number) => screen.mounted.get(tag)?.view,
  dispatchCommand(view: View, command: string) {
    if (command === 'focus') screen.send(view, 'topFocus');
    if (command === 'blur') screen.send(view, 'topBlur');
  },
  ...measuring,

  setNativeProps() {},
  setIsJSResponder() {},
  sendAccessibilityEvent() {},
  configureNextLayoutAnimation() {},
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => 0,
});
