/** The properties that our simulated native side reads, of all that the renderer hands it. */
export interface ViewProps {
  [other: string]: unknown;
  text?: string;
  placeholder?: string;
  role?: string;
  accessible?: boolean;
  accessibilityRole?: string;
  accessibilityLabel?: string;
  accessibilityState?: { disabled?: boolean; selected?: boolean };
  accessibilityValue?: object;
}

/** A native view, as the renderer describes it. */
export interface View {
  tag: number;
  name: string;
  props: ViewProps;
  /** React's own object for this view, to which the events of the view are sent. */
  handle: unknown;
  children: View[];
}

export const isModal = ({ name }: View) => name.endsWith('ModalHostView');

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('');

export const roleOf = ({ name, props }: View) =>
  name.includes('TextInput') ? 'textbox' : (props.role ?? props.accessibilityRole);

/** The name by which a screen reader calls a view. */
export const labelOf = (view: View) =>
  (view.props.accessibilityLabel ?? view.props.placeholder ?? textOf(view)).trim();

export const isHiddenFromReader = ({ props }: View) =>
  !!props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';

/**
 * Whether a screen reader stops at this view and says it as a
 * whole. It does so at texts, fields and switches by itself.
 */
export const isStop = ({ name, props }: View) =>
  props.accessible ?? (name === 'RCTText' || /TextInput|Switch$/.test(name));

export const WINDOW = { width: 390, height: 844 };

/** Nothing is laid out: a view has the size that it asks for, else a plausible one. */
export function frameOf({ name, props }: View) {
  const fillsPage = /ScrollView|Screen|Provider/.test(name);
  return {
    x: 0,
    y: 0,
    width: typeof props.width === 'number' ? props.width : WINDOW.width,
    height: typeof props.height === 'number' ? props.height : fillsPage ? 760 : 120,
  };
}
