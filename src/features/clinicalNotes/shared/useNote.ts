import { useState } from 'react';
import { useDraft, type Edited } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import type { AppointmentId, HtmlText } from '@/records';
import { useWrite } from '@/store/useWrite';
import { noteDraftKey } from '../rules/orderDrafts';
import { textUpdates, type RecordEditorType } from '../state/textRecords';
import { plainTextOf, storedHtml, storedHtmlOfChange } from '../state/recordHtml';

interface Draft extends Edited<HtmlText> {
  /** The id of the `NoteEditor` in which it was typed. */
  by?: string;
  /** For a plain text field: exactly what was typed in it, and the text as it was `before`. */
  plain?: { text: string; before: HtmlText };
  /** The texts that were sent before. If an answer was lost, the server may hold one of them now. */
  tried?: HtmlText[];
}

interface NoteSource {
  appointmentId: AppointmentId;
  /** The text as the appointment has it. */
  text: HtmlText;
  /** The appointment as it was read. Once it has been read again, its text replaces the one that was saved here. */
  record?: unknown;
}

/**
 * One text that a doctor writes about a visit. Its unsaved words are the same on every page that shows the text,
 * and stay until they are saved or discarded.
 */
export function useNote(
  type: RecordEditorType,
  { appointmentId, text, record = text }: NoteSource,
  /** Replaces the toasts that tell how a save has ended. */
  tell?: { success: () => void; failure: () => void },
) {
  const key = noteDraftKey(appointmentId, type);
  // After a save the old text must not come back for a moment: show the saved one until
  // the appointment is read again.
  const [saved, setSaved] = useState<{ html: HtmlText; record: unknown }>();
  const stored = storedHtml(saved && saved.record === record ? saved.html : text);

  const [draft, setDraft] = useDraft<Draft>(key);
  // A text that was changed and then typed back to what it was is not unsaved.
  const typed = draft && draft.value !== draft.over ? draft : undefined;
  const html = typed?.value ?? stored;
  // A plain field still has to show exactly what was typed, such as a blank at the end that the stored text drops.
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
      // The doctor gets both versions, one below the other. If he had only added words at the end, only those follow.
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
    /** The text without the unsaved words. */
    stored,
    isUnsaved: !!typed,
    busy,
    typedBy: draft && (typed || draft.over === stored) ? draft.by : undefined,
    /** `by` is the id of the editor that calls this. It shows the words already, and need not be mounted afresh. */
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
