import type { ClipboardEvent as Pasting, KeyboardEvent as KeyPress } from 'react';
import type { FrameProps, ReadPasted } from './types';

// Without it an Arabic page shows "<90 mmHg" as "mmHg 90>".
const OWN_DIRECTION = '.eti-editor p { unicode-bidi: plaintext; overflow-wrap: anywhere; }';

/** The surface swallows Shift+Enter, so that "1" and the next line's "5 mg" would become "15 mg". */
function breakLine(press: KeyPress) {
  if (press.key !== 'Enter' || !press.shiftKey) return;
  press.preventDefault();
  press.stopPropagation();
  press.target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }));
}

class ReadPaste extends ClipboardEvent {}

/**
 * The package's own reading makes 103 of ten to the third, numbers lists anew and takes "2 * 3" for markup. It lets what
 * is marked as a clipping of its own be, but would join a list's first item to the words before it.
 */
function pasteAsRead(pasting: Pasting, readPasted: ReadPasted) {
  if (pasting.nativeEvent instanceof ReadPaste) return;
  const read = readPasted(
    pasting.clipboardData.getData('text/html'),
    pasting.clipboardData.getData('text/plain'),
  );
  if (!read) return;
  pasting.preventDefault();
  pasting.stopPropagation();
  const isAfterWords = !!getSelection()?.anchorNode?.textContent;
  const html = isAfterWords && /^<[ou]l>/.test(read) ? `<br>${read}` : read;
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', `<div data-pm-slice>${html}</div>`);
  pasting.target.dispatchEvent(new ReadPaste('paste', { clipboardData, bubbles: true, cancelable: true }));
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
export function Frame({ label, readPasted, children }: FrameProps) {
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
    <div ref={watch} onKeyDownCapture={breakLine} onPasteCapture={(event) => pasteAsRead(event, readPasted)}>
      <style>{OWN_DIRECTION}</style>
      {children}
    </div>
  );
}
