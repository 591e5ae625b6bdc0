import { useState } from 'react';
import { useDraft, type Edited } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import type { AppointmentId, HtmlText } from '@/records';
import { useWrite } from '@/store/useWrite';
import { noteDraftKey } from '../rules/orderDrafts';
import { textUpdates, type RecordEditorType } from '../state/textRecords';
import { plainTextOf, storedHtml, storedHtmlOfChange } from '../state/recordHtml';

interface Draft extends Edited<HtmlText> {
  /** The editor's surface that has typed it. */
  by?: string;
  /** As typed in a plain field, and what stood there before. */
  plain?: { text: string; before: HtmlText };
  /** Earlier tries. One whose answer was lost may be what the server holds now. */
  tried?: HtmlText[];
}

interface NoteSource {
  appointmentId: AppointmentId;
  /** The text as the record has it. */
  text: HtmlText;
  /** The record itself: a newer one tells more than a save from here. */
  record?: unknown;
}

/**
 * One text that a doctor writes about a visit. Words that are not saved are the same in every place that shows it,
 * and stay until they are saved or discarded.
 */
export function useNote(
  type: RecordEditorType,
  { appointmentId, text, record = text }: NoteSource,
  /** In place of the toasts. */
  tell?: { success: () => void; failure: () => void },
) {
  const key = noteDraftKey(appointmentId, type);
  // What has just been saved stands in for the record's text until the record has been read again.
  const [saved, setSaved] = useState<{ html: HtmlText; record: unknown }>();
  const stored = storedHtml(saved && saved.record === record ? saved.html : text);

  const [draft, setDraft] = useDraft<Draft>(key);
  // What is typed back to what stood there is no change.
  const typed = draft && draft.value !== draft.over ? draft : undefined;
  const html = typed?.value ?? stored;
  // In a plain field it can still be more, such as a blank at the end.
  const plain = draft && (typed || draft.over === stored) ? draft.plain : undefined;

  const { send, busy } = useWrite(textUpdates[type], {
    draftKey: key,
    successText: tell ? undefined : t('AppointmentDetails:dataUpdateSuccess'),
    onSuccess(_, [{ updatedData }]) {
      setSaved({ html: updatedData, record });
      tell?.success();
    },
    errorText: () => t('OnboardingWizard:somethingWentWrong'),
    onError: tell?.failure,
    onChangedMeanwhile(other: HtmlText) {
      const over = storedHtml(other);
      // What was only added below needs no second copy of the words above it.
      const before = typed?.over ?? '';
      const own = html.startsWith(before) ? html.slice(before.length).replace(/^(<br>)+/, '') : html;
      setDraft({ value: storedHtml([over, own].filter(Boolean).join('<br>')), over });
    },
  });

  const write = (change: Omit<Draft, 'over'>) =>
    setDraft((held) => ({
      ...change,
      over: typed && held ? held.over : stored,
      tried: held?.tried,
    }));
  const before = plain?.before ?? html;
  return {
    type,
    html,
    /** Without the words that are not saved. */
    stored,
    isUnsaved: !!typed,
    busy,
    typedBy: draft && (typed || draft.over === stored) ? draft.by : undefined,
    /** `by` names the editor's surface, which has the words already. */
    write: (value: HtmlText, by: string) => write({ value, by }),
    plainText: plain?.text ?? plainTextOf(html),
    writePlain: (words: string) =>
      write({ value: storedHtmlOfChange(before, words), plain: { text: words, before } }),
    discard: () => setDraft(undefined),
    save() {
      const tried = draft?.tried ?? [];
      setDraft((held) => held && { ...held, tried: [...new Set([...tried, html])] });
      send({ appointmentId, updatedData: html, over: typed?.over, tried });
    },
  };
}

export type Note = ReturnType<typeof useNote>;
