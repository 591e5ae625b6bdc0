import type { Device } from './Device';
import { faultsOf } from './faultsOf';
import { frameOf, isHiddenFromReader, isModal, isStop, WINDOW, type View } from './View';

type EventHandler = (handle: unknown, type: string, payload: object) => void;

const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };

const isOpenModal = (view?: View) => !!view && isModal(view) && view.props.visible !== false;

/** The children that show. A stack keeps its earlier pages, and a tab bar its other tabs, without showing them. */
const shownIn = (view: View) =>
  (view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children).filter(
    ({ props }) => props.display !== 'none' && props.activityState !== 0,
  );
const allIn = (view: View): View[] => shownIn(view).flatMap((child) => [child, ...allIn(child)]);

/**
 * The stops of a screen reader within a view. It does not look
 * for more inside a stop, nor inside what is hidden from it.
 */
const stopsIn = (view: View): View[] =>
  shownIn(view).flatMap((child) => {
    if (isHiddenFromReader(child)) return [];
    return isStop(child) ? [child] : stopsIn(child);
  });

/** The views that the app has mounted, and the events that a phone sends them by itself. */
export class Screen {
  mounted = new Map<number, { view: View; parent?: View }>();
  handleEvent: EventHandler = () => {};
  private root: View = { tag: 0, name: 'window', props: {}, handle: undefined, children: [] };

  constructor(private readonly device: Device) {}

  shown = () => allIn(this.root);

  /** All that a screen reader stops at, in order. While a modal is open, it stops only inside that. */
  stops = () => stopsIn(this.shown().findLast(isOpenModal) ?? this.root);

  send({ tag }: View, type: string, payload: object = {}) {
    this.device.later(() => {
      const view = this.mounted.get(tag)?.view;
      if (view) this.handleEvent(view.handle, type, { target: tag, ...payload });
    });
  }

  show(roots: View[]) {
    const before = this.mounted;
    const mount = (view: View, above: View[]) => {
      const earlier = before.get(view.tag)?.view;
      this.mounted.set(view.tag, { view, parent: above.at(-1) });
      if (view !== earlier) {
        faultsOf(view, above).forEach(this.device.fault);
        this.sendSystemEvents(view, earlier);
      }
      const path = [...above, view];
      for (const child of view.children) mount(child, path);
    };
    this.root = { ...this.root, children: roots };
    this.mounted = new Map();
    for (const root of roots) mount(root, []);
  }

  private sendSystemEvents(view: View, earlier?: View) {
    if (view.props.onLayout && !earlier?.props.onLayout)
      this.send(view, 'topLayout', { layout: frameOf(view) });
    if (isOpenModal(view) !== isOpenModal(earlier))
      this.send(view, isOpenModal(view) ? 'topShow' : 'topDismiss');
    if (view.name === 'RNCSafeAreaProvider' && !earlier)
      this.send(view, 'topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } });
  }
}
