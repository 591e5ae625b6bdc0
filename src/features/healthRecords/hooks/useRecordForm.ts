import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, type FormErrors } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { documentPicker } from '@/platform/documentPicker';
import { isNew } from '../state/RecordFileUploader';
import { RECORD_TEXTS, type FormFiles, type RecordFile } from '../state/types';

interface WithFiles {
  files?: FormFiles;
}

interface Options<Values, Body> {
  initial: Values;
  /** The errors, in the order of the fields on the page. */
  errorsIn: (values: Values) => FormErrors<Values>;
  /** The request that these values make. */
  bodyOf: (values: Values) => Body;
  /** `was` is the request as it would be if nothing had been edited. */
  save: (body: Body, more: { was: Body; files?: FormFiles }) => void;
  /** Keeps what was typed when the page is left. From the form of a stored record it keeps only the texts. */
  draftKey?: string;
  isStored?: boolean;
  leave?: () => void;
  /** A save is running, and nothing can be changed. */
  busy?: boolean;
  /** The record as the server holds it, if one of its texts has changed there since the form was opened. */
  changedMeanwhile?: object;
  /** The record was deleted elsewhere, and its files with it. */
  isGone?: boolean;
}

export type RecordFormState<Values extends object> = ReturnType<typeof useRecordForm<Values, unknown>>;

/** The fields of a record's form, for a `RecordForm`. */
export function useRecordForm<Values extends object, Body>({
  initial,
  errorsIn,
  bodyOf,
  save,
  draftKey,
  isStored = false,
  leave,
  busy = false,
  changedMeanwhile,
  isGone = false,
}: Options<Values, Body>) {
  // Fetching a picked file from a cloud takes a while. The form is in view again by then, and must not be
  // saved yet.
  const [isPicking, setPicking] = useState(false);
  const form = useForm(
    initial,
    errorsIn,
    {},
    draftKey,
    isStored ? (RECORD_TEXTS as (keyof Values)[]) : undefined,
  );

  const [shownWith, setShownWith] = useState<object>();
  if (changedMeanwhile && changedMeanwhile !== shownWith) {
    setShownWith(changedMeanwhile);
    for (const name of RECORD_TEXTS) {
      const now = (changedMeanwhile as Record<string, unknown>)[name];
      if (name in (form.edits ?? {}) && typeof now === 'string' && now !== form.opened[name as keyof Values])
        form.showBoth(name as keyof Values, now);
    }
  }

  const { files } = form.values as WithFiles;
  const setFiles = (kept: RecordFile[]) => form.set('files' as keyof Values, kept as Values[keyof Values]);
  const dropLost = useEffectEvent((lost: RecordFile[]) => {
    if (lost.length === 0 || !files) return;
    setFiles(files.filter((file) => !lost.includes(file)));
    showToast('warning', t('Generic:attachedGone'));
  });
  // The app may have been restarted since the files were picked, and the phone may have deleted them.
  const findLost = useEffectEvent(async () => {
    const picked = (files ?? []).filter(isNew);
    const sizes = await Promise.allSettled(picked.map(documentPicker.sizeOf));
    dropLost(picked.filter((_, place) => sizes[place]?.status === 'rejected'));
  });
  useEffect(() => void findLost(), []);

  const [wasGone, setWasGone] = useState(isGone);
  if (isGone !== wasGone) {
    setWasGone(isGone);
    if (files) setFiles(files.filter(isNew));
  }

  return {
    values: form.values,
    set: form.set,
    /** The props of a `RecordForm`. */
    frame: {
      onDiscard:
        leave && form.edits
          ? () => {
              form.discard();
              // A failed save may have made a record, which the next form must not go on with. So this page closes.
              leave();
            }
          : undefined,
      busy,
      isPicking,
      onSave: () =>
        form.submit(
          (values, opened) => {
            // Keep the untouched values too: a date that starts as today must be the same
            // when the form comes back tomorrow.
            if (!isStored) form.reset(values);
            save(bodyOf(values), { was: bodyOf(opened), files: (values as WithFiles).files });
          },
          () => showToast('error', t('settingsScreen:fixErrorFirst')),
        ),
    },
    /** Further props of a `FilesField`. */
    picking: { isPicking, setPicking },
    /** The props of a `TextField`. */
    text: <Name extends keyof Values>(name: Name) => ({ ...form.textField(name), editable: !busy }),
    /** The props of any other control. */
    control: <Name extends keyof Values>(name: Name) => ({ ...form.field(name), disabled: busy }),
  };
}
