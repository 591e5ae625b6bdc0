import type { KeyboardEvent as KeyPress } from 'react';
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

/** The browser's surface passes no label on to the element that is typed in, and makes that element late. */
export function Frame({ label, children }: FrameProps) {
  function watch(frame: HTMLDivElement) {
    function name() {
      const field = frame.querySelector('[contenteditable=true]');
      if (!field || (field.role === 'textbox' && field.ariaLabel === label)) return;
      Object.assign(field, { role: 'textbox', ariaLabel: label, ariaMultiLine: 'true' });
    }
    const observer = new MutationObserver(name);
    observer.observe(frame, { subtree: true, childList: true, attributeFilter: ['role'] });
    name();
    return () => observer.disconnect();
  }
  return (
    <div ref={watch} onKeyDownCapture={breakLine}>
      <style>{OWN_DIRECTION}</style>
      {children}
    </div>
  );
}
