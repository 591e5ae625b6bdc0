import { useState } from 'react';
import { showToast } from '@/components/Toast';
import { useForm, type FormErrors } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { isNew } from '../state/RecordFileUploader';
import { RECORD_TEXTS, type FormFiles } from '../state/types';

interface WithFiles {
  files?: FormFiles;
}

interface Declaration<Values, Body> {
  initial: Values;
  /** In the order of the page. */
  errorsIn: (values: Values) => FormErrors<Values>;
  /** What goes out for these values. */
  bodyOf: (values: Values) => Body;
  save: (body: Body, more: { was: Body; files?: FormFiles }) => void;
  /** While a save runs nothing can be changed. */
  busy?: boolean;
  /** What the server holds, where its text has changed since the form was opened. */
  changedMeanwhile?: object;
  /** It has been deleted there, and its files with it. */
  isGone?: boolean;
}

export type RecordFormState<Values extends object> = ReturnType<typeof useRecordForm<Values, unknown>>;

/** The fields of a record's form, for a `RecordForm`. */
export function useRecordForm<Values extends object, Body>({
  initial,
  errorsIn,
  bodyOf,
  save,
  busy = false,
  changedMeanwhile,
  isGone = false,
}: Declaration<Values, Body>) {
  // A file from a cloud takes its time, while the form is in view again.
  const [isPicking, setPicking] = useState(false);
  const form = useForm(initial, errorsIn);

  const [shownWith, setShownWith] = useState<object>();
  if (changedMeanwhile && changedMeanwhile !== shownWith) {
    setShownWith(changedMeanwhile);
    for (const name of RECORD_TEXTS) {
      const now = (changedMeanwhile as Record<string, unknown>)[name];
      if (name in (form.edits ?? {}) && typeof now === 'string' && now !== form.opened[name as keyof Values])
        form.showBoth(name as keyof Values, now);
    }
  }

  const [wasGone, setWasGone] = useState(isGone);
  const { files } = form.values as WithFiles;
  if (isGone !== wasGone) {
    setWasGone(isGone);
    if (files) form.set('files' as keyof Values, files.filter(isNew) as Values[keyof Values]);
  }

  return {
    values: form.values,
    set: form.set,
    /** The props of a `RecordForm`. */
    frame: {
      busy,
      isPicking,
      onSave: () =>
        form.submit(
          (values, opened) =>
            save(bodyOf(values), { was: bodyOf(opened), files: (values as WithFiles).files }),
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
