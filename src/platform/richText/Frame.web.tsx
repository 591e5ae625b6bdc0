import type { ClipboardEvent as Pasting, KeyboardEvent as KeyPress } from 'react';
import type { FrameProps, ReadPasted } from './types';

// Without this rule an Arabic page shows "<90 mmHg" as "mmHg 90>".
const OWN_DIRECTION = '.eti-editor p { unicode-bidi: plaintext; overflow-wrap: anywhere; }';

/** The editor loses the line break of Shift+Enter: "1" and the next line's "5 mg" would become "15 mg". */
function breakLine(press: KeyPress) {
  if (press.key !== 'Enter' || !press.shiftKey) return;
  press.preventDefault();
  press.stopPropagation();
  press.target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }));
}

class ReadPaste extends ClipboardEvent {}

/**
 * Pastes a text as `readPasted` reads it. The package itself would make 103 of ten to the third, number lists anew and
 * take "2 * 3" for markup. It changes nothing in what was copied from itself, so we mark the text as that. But it would
 * still join a list's first item to the words before it, so we put a line break between them.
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
/** The element in which the user types. The package stores its editor in the member `editor`. */
type Field = Element & { editor?: { state: State; view: { updateState(state: State): void } } };

/** Removes rules that no option turns off: typing "[ ] " would turn the rest of the text into check boxes. */
function typeAsItIs({ editor }: Field) {
  const plugins = editor?.state.plugins.filter(({ spec }) => !spec.isInputRules);
  if (plugins) editor?.view.updateState(editor.state.reconfigure({ plugins }));
}

/** Labels the element in which the user types. The package passes no label on to it, and makes the element late. */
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
