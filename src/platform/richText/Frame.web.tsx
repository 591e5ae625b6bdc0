import type { ClipboardEvent as Pasting, KeyboardEvent as KeyPress } from 'react';
import type { FrameProps } from './types';

// Without it an Arabic page shows "<90 mmHg" as "mmHg 90>".
const OWN_DIRECTION = '.eti-editor p { unicode-bidi: plaintext; overflow-wrap: anywhere; }';

/** The surface swallows Shift+Enter, so that "1" and the next line's "5 mg" would become "15 mg". */
function breakLine(press: KeyPress) {
  if (press.key !== 'Enter' || !press.shiftKey) return;
  press.preventDefault();
  press.stopPropagation();
  press.target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }));
}

/** Pasting drops the tags of what is raised or lowered, so that ten to the third would become 103. */
function spellPowers(pasting: Pasting) {
  const html = pasting.clipboardData.getData('text/html');
  const spelled = html.replace(/<sup\b[^>]*>/gi, '^').replace(/<sub\b[^>]*>/gi, '_');
  if (spelled === html) return;
  pasting.preventDefault();
  pasting.stopPropagation();
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', spelled);
  clipboardData.setData('text/plain', pasting.clipboardData.getData('text/plain'));
  pasting.target.dispatchEvent(
    new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
  );
}

interface State {
  plugins: { spec: { isInputRules?: boolean } }[];
  reconfigure(change: { plugins: State['plugins'] }): State;
}
/** The element that is typed in, with the editor that the package hangs on it. */
type Field = Element & { editor?: { state: State; view: { updateState(state: State): void } } };

/** One rule for typing has no switch: "[ ] " would turn the rest of the text into check boxes. */
function typeAsItIs({ editor }: Field) {
  const plugins = editor?.state.plugins.filter(({ spec }) => !spec.isInputRules);
  if (plugins) editor?.view.updateState(editor.state.reconfigure({ plugins }));
}

/** The browser's surface passes no label on to the element that is typed in, and makes that element late. */
export function Frame({ label, children }: FrameProps) {
  function watch(frame: HTMLDivElement) {
    function name() {
      const field = frame.querySelector<Field>('[contenteditable=true]');
      if (!field || (field.role === 'textbox' && field.ariaLabel === label)) return;
      typeAsItIs(field);
      Object.assign(field, { role: 'textbox', ariaLabel: label, ariaMultiLine: 'true' });
    }
    const observer = new MutationObserver(name);
    observer.observe(frame, { subtree: true, childList: true, attributeFilter: ['role'] });
    name();
    return () => observer.disconnect();
  }
  return (
    <div ref={watch} onKeyDownCapture={breakLine} onPasteCapture={spellPowers}>
      <style>{OWN_DIRECTION}</style>
      {children}
    </div>
  );
}
