import { useState } from 'react';
import { useDraft } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import type { AppointmentId, HtmlText } from '@/records';
import { useWrite } from '@/store/useWrite';
import { textUpdates, type RecordEditorType } from '../state/textRecords';
import { plainTextOf, storedHtml, storedHtmlOfChange } from './recordHtml';

interface Draft {
  html: HtmlText;
  /** The stored text over which it was typed. */
  over: HtmlText;
  /** The editor's surface that has typed it. */
  by?: string;
  /** As typed in a plain field, and what stood there before. */
  plain?: { text: string; before: HtmlText };
}

/**
 * One text that a doctor writes about a visit. Words that are not saved are the same in every place that shows it,
 * and stay until they are saved or discarded.
 */
export function useNote(
  type: RecordEditorType,
  appointmentId: AppointmentId,
  fromRecord: HtmlText,
  /** In place of a toast. */
  tellFailure?: () => void,
) {
  const key = `${type} ${appointmentId}`;
  const [draft, setDraft] = useDraft<Draft>(key);
  // What has just been saved stands in for the record's text until the record has been read again.
  const [saved, setSaved] = useState<{ html: HtmlText; over: HtmlText }>();
  const stored = saved?.over === fromRecord ? saved.html : fromRecord;
  const storedNow = storedHtml(stored);
  const html = draft?.html ?? storedNow;

  const { send, busy } = useWrite(textUpdates[type], {
    draft: key,
    successText: t('AppointmentDetails:dataUpdateSuccess'),
    onSuccess(_, [{ updatedData }]) {
      setSaved({ html: updatedData, over: fromRecord });
      // What was typed in the meantime is still to be saved.
      setDraft((held) => held && { ...held, over: updatedData });
    },
    errorText: () => t('OnboardingWizard:somethingWentWrong'),
    onError: tellFailure,
    onChangedMeanwhile: (other: HtmlText) =>
      setDraft({ html: storedHtml(`${other}<br>${html}`), over: other }),
  });

  const write = (typed: Omit<Draft, 'over'>) =>
    setDraft((held) => ({ ...typed, over: held?.over ?? stored }));
  const before = draft?.plain?.before ?? html;
  return {
    type,
    html,
    isUnsaved: html !== storedNow,
    busy,
    typedBy: draft?.by,
    /** `by` names the editor's surface, which has the words already. */
    write: (typed: HtmlText, by: string) => write({ html: typed, by }),
    plainText: draft?.plain?.text ?? plainTextOf(html),
    writePlain: (text: string) => write({ html: storedHtmlOfChange(before, text), plain: { text, before } }),
    discard: () => setDraft(undefined),
    save: () => send({ appointmentId, updatedData: html, over: draft?.over }),
  };
}

export type Note = ReturnType<typeof useNote>;
