import { useState } from 'react';
import { bothTexts } from '../request/laidOver';
import type { FieldHandle } from './FieldHandle';
import { useDraft, type Edited } from './useDraft';

/** A message for each field that is wrong, in the order of the fields on the page. */
export type FormErrors<Values> = { [Name in keyof Values]?: string };

/** Checks for fields that show at each keystroke what is wrong with them. */
export type TypingChecks<Values> = { [Name in keyof Values]?: (value: Values[Name]) => string };

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

function editsOf<Values extends object>(names: (keyof Values)[], held: Edited<Partial<Values>>) {
  const edited = names.filter((name) => name in held.value);
  if (edited.length === Object.keys(held.value).length) return held;
  const only = (values: Partial<Values>) =>
    Object.fromEntries(
      edited.filter((name) => name in values).map((name) => [name, values[name]]),
    ) as Partial<Values>;
  return edited.length > 0 ? { value: only(held.value), over: only(held.over) } : undefined;
}

/**
 * The values and error messages of a form. It holds only what was edited, so that a field which nobody
 * has touched follows its record. Under a `draftKey` the edits outlive the page. A field's message goes
 * as soon as the field is edited.
 *
 * A form that changes a stored record names its `sentences`, the fields with written text, such as a comment.
 * Only they outlive the page then.
 */
export function useForm<Values extends object>(
  initial: Values,
  validate: (values: Values, edits: Partial<Values>) => FormErrors<Values>,
  whileTyping: NoInfer<TypingChecks<Values>> = {},
  draftKey?: string,
  sentences?: NoInfer<keyof Values>[],
) {
  type Name = keyof Values;
  const [edited, setEdited] = useDraft<Edited<Partial<Values>>>(
    draftKey,
    sentences && ((held) => editsOf(sentences, held)),
  );
  const values = { ...initial, ...edited?.value };
  const opened = { ...initial, ...edited?.over };
  const [errors, setErrors] = useState<FormErrors<Values>>({});
  const [controls] = useState(() => new Map<Name, FieldHandle | null>());

  function set<Field extends Name>(name: Field, value: Values[Field]) {
    setEdited((held) => {
      const over = { [name]: initial[name], ...held?.over } as Partial<Values>;
      const edits = { ...held?.value, [name]: value } as Partial<Values>;
      // A value that is put back to what stood there before is no edit.
      if (over[name] !== value) return { value: edits, over };
      delete over[name];
      delete edits[name];
      return Object.keys(edits).length > 0 ? { value: edits, over } : undefined;
    });
    setErrors((held) => ({ ...held, [name]: whileTyping[name]?.(value) ?? '' }));
  }

  function leadTo(name: Name) {
    const control = controls.get(name);
    control?.focus();
    control?.comeIntoView?.();
  }

  /** Shows an error that only the server can find, such as a phone number that is taken, and leads to the field. */
  function refuse(name: Name, message: string) {
    setErrors((held) => ({ ...held, [name]: message }));
    leadTo(name);
  }

  /**
   * For a text that was changed elsewhere since the form was opened: puts both versions into the
   * field, for the writer to decide.
   */
  function showBoth(name: Name, stored: string) {
    const both = bothTexts(stored, String(values[name]));
    setEdited((held) => ({
      value: { ...held?.value, [name]: both } as Partial<Values>,
      over: { ...held?.over, [name]: stored } as Partial<Values>,
    }));
  }

  /**
   * If all fields are good, hands over the values, and those that the writer saw when he began. Otherwise leads
   * to the first field with an error.
   */
  function submit(
    onValid: (values: Values, opened: Values) => void,
    onInvalid?: (found: FormErrors<Values>) => void,
  ) {
    const found = validate(values, edited?.value ?? {});
    setErrors(found);
    const firstWrong = (Object.keys(found) as Name[]).find((name) => found[name]);
    if (firstWrong === undefined) return onValid(values, opened);
    leadTo(firstWrong);
    onInvalid?.(found);
  }

  const shown = <Field extends Name>(name: Field) => ({
    ref: (control: FieldHandle | null) => void controls.set(name, control),
    value: values[name],
    error: errors[name] ?? '',
  });

  return {
    values,
    /** The values that the writer saw when he began. */
    opened,
    errors,
    set,
    refuse,
    showBoth,
    submit,
    clearErrors: () => setErrors({}),
    /** The edited values, or undefined if there are none. It is the same object until the next edit. */
    edits: edited?.value,
    /** Throws the edits away. */
    discard() {
      setEdited(undefined);
      setErrors({});
    },
    /** Throws the edits of these fields away. */
    letGo(names: Name[]) {
      setEdited(
        (held) =>
          held &&
          editsOf(
            (Object.keys(held.value) as Name[]).filter((name) => !names.includes(name)),
            held,
          ),
      );
      setErrors((held) => ({ ...held, ...Object.fromEntries(names.map((name) => [name, ''])) }));
    },
    /** Fills the form with these values, which then count as edited. */
    reset(fresh: Values) {
      setEdited({ value: fresh, over: {} });
      setErrors({});
    },
    /** The props of an `Input`. */
    textField: <Field extends Name>(name: Field) => ({
      ...shown(name),
      onChangeText: (value: Values[Field]) => set(name, value),
    }),
    /** Further props of a text field: its return key goes on to the named field. */
    leadsTo: (name: Name) => ({
      returnKeyType: 'next' as const,
      blurOnSubmit: false,
      onSubmitEditing: () => controls.get(name)?.focus(),
    }),
    /** The props of a control that reports through `onChange`. */
    field: <Field extends Name>(name: Field) => ({
      ...shown(name),
      onChange: (value: Values[Field]) => set(name, value),
    }),
  };
}
