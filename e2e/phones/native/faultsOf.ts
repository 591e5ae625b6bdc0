import { isHiddenFromReader, isModal, isStop, labelOf, roleOf, type View } from './View';

const CONTROLS = ['button', 'link', 'radio', 'checkbox', 'switch', 'tab', 'textbox'];

/**
 * Finds the accessible view around a control. A screen reader stops at that view, and never reaches the control
 * inside. What lies around a modal does not count.
 */
function buriedIn(view: View, above: View[]) {
  const isControl = CONTROLS.includes(roleOf(view) ?? '') && view.props.accessible !== false;
  // A link inside a text is offered with that text.
  if (!isControl || view.name === 'RCTVirtualText') return undefined;
  return above.slice(above.findLastIndex(isModal) + 1).find(({ props }) => props.accessible);
}

/** Finds faults that would crash a phone or shut out its screen reader, and that no browser shows. */
export function faultsOf(view: View, above: View[]) {
  const { name, props } = view;
  const faults: string[] = [];

  if (name === 'RCTRawText' && !above.at(-1)?.name.includes('Text'))
    faults.push(`text outside <Text>: ${JSON.stringify(props.text)}`);

  const cover = buriedIn(view, above);
  if (cover)
    faults.push(
      `a screen reader cannot reach the ${roleOf(view)} "${labelOf(view)}" inside the accessible "${labelOf(cover)}"`,
    );

  if (
    CONTROLS.includes(roleOf(view) ?? '') &&
    isStop(view) &&
    !labelOf(view) &&
    ![view, ...above].some(isHiddenFromReader)
  )
    faults.push(`a screen reader has no name for a ${roleOf(view)}`);

  for (const [key, value] of Object.entries(props))
    if (typeof value === 'number' && !Number.isFinite(value)) faults.push(`${name}.${key} is ${value}`);

  for (const value of Object.values(props.accessibilityValue ?? {}))
    if (typeof value === 'number' && !Number.isInteger(value))
      faults.push(`the accessibilityValue ${value} of "${labelOf(view)}" is no whole number`);

  return faults;
}
