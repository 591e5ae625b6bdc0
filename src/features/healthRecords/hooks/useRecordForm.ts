import { useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { showToast } from '@/components/Toast';
import { useForm, type FormErrors } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { bothTexts } from '@/foundation/request';
import { RECORD_TEXTS } from '../state/types';

interface Declaration<Values> {
  initial: Values;
  /** In the order of the page. */
  errorsIn: (values: Values) => FormErrors<Values>;
  onSave: (values: Values) => void;
  /** While a save runs nothing can be changed. */
  busy?: boolean;
  /** What the server holds, where its text has changed since the form was opened. */
  changedMeanwhile?: object;
}

export type RecordFormState<Values extends object> = ReturnType<typeof useRecordForm<Values>>;

/** The fields of a record's form, for a `RecordForm`. */
export function useRecordForm<Values extends object>({
  initial,
  errorsIn,
  onSave,
  busy = false,
  changedMeanwhile,
}: Declaration<Values>) {
  const scrollRef = useRef<ScrollView>(null);
  const fieldsRef = useRef<View>(null);
  // A file from a cloud takes its time, while the form is in view again.
  const [isPicking, setPicking] = useState(false);
  const form = useForm(initial, errorsIn);

  const [shownWith, setShownWith] = useState<object>();
  if (changedMeanwhile && changedMeanwhile !== shownWith) {
    setShownWith(changedMeanwhile);
    showBothTexts(changedMeanwhile as Partial<Values>);
  }

  /** The writer decides between a text of his and the one that came in meanwhile. */
  function showBothTexts(stored: Partial<Values>) {
    for (const name of RECORD_TEXTS as (keyof Values)[]) {
      const [typed, now] = [form.values[name], stored[name]];
      if (typeof typed === 'string' && typeof now === 'string' && now !== initial[name] && now !== typed)
        form.set(name, bothTexts(now, typed) as Values[typeof name]);
    }
  }

  function scrollTo(view: View) {
    if (fieldsRef.current)
      view.measureLayout(fieldsRef.current, (_, y) => scrollRef.current?.scrollTo({ y }));
  }

  return {
    values: form.values,
    set: form.set,
    /** The props of a `RecordForm`. */
    frame: {
      scrollRef,
      fieldsRef,
      busy,
      isPicking,
      onSave() {
        if (Object.values(errorsIn(form.values)).some(Boolean))
          showToast('error', t('settingsScreen:fixErrorFirst'));
        form.submit(onSave);
      },
    },
    /** Further props of a `FilesField`. */
    picking: { isPicking, setPicking },
    /** The props of a `TextField`. */
    text: <Name extends keyof Values>(name: Name) => ({ ...form.textField(name), editable: !busy }),
    /** The props of any other control. A phone gives those no focus, so the page scrolls to their error. */
    control<Name extends keyof Values>(name: Name) {
      const { ref, ...field } = form.field(name);
      return {
        ...field,
        disabled: busy,
        ref: (view: View | null) => ref(view && { focus: () => scrollTo(view) }),
      };
    },
  };
}
