import { useState } from 'react';
import type { RecordEditorType } from '../state/textRecords';

/** Which of a page's editors are open. */
export function useRecordEditors() {
  const [open, setOpen] = useState<{ type: RecordEditorType; isUnsaved?: boolean }[]>([]);
  const isOpen = (type: RecordEditorType) => open.some((editor) => editor.type === type);
  return {
    isOpen,
    isUnsaved: (type: RecordEditorType) => open.some((editor) => editor.type === type && editor.isUnsaved),
    toggle: (type: RecordEditorType) =>
      setOpen(isOpen(type) ? open.filter((editor) => editor.type !== type) : [...open, { type }]),
    markUnsaved: (type: RecordEditorType, isUnsaved: boolean) =>
      setOpen((all) => all.map((editor) => (editor.type === type ? { type, isUnsaved } : editor))),
    /** An editor that holds words which are not saved yet stays. */
    closeSaved: () => setOpen((all) => all.filter(({ isUnsaved }) => isUnsaved)),
  };
}

export type RecordEditors = ReturnType<typeof useRecordEditors>;
