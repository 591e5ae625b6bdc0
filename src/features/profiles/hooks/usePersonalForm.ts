import { showToast } from '@/components/Toast';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { Profile } from '@/records';
import {
  personalChanges,
  personalErrors,
  personalFields,
  shownValue,
  typingChecks,
  type PersonalField,
} from '../rules/personalFields';
import { useProfileUpdate } from '../shared/useProfileUpdate';
import type { ProfileChanges } from '../state/profileUpdateAction';

export type PersonalForm = ReturnType<typeof usePersonalForm>;
type Values = Record<PersonalField, string>;

const DRAFT = 'profile';

/** `blanks` are saved with the edits, for what the record lacks. */
export function usePersonalForm(profile: Profile | null, blanks: ProfileChanges) {
  const shown = Object.fromEntries(
    personalFields.map((name) => [name, profile ? shownValue(profile, {}, name) : '']),
  ) as Values;
  const form = useForm<Values>(
    shown,
    (_, edits) => (profile ? personalErrors(profile, edits) : {}),
    typingChecks,
    DRAFT,
    ['biography'],
  );
  const update = useProfileUpdate({
    draft: DRAFT,
    onChangedMeanwhile: (biography: string) => form.showBoth('biography', biography),
  });

  const save = () =>
    form.submit(
      (_, { biography }) => {
        update.send(personalChanges(form.edits ?? {}), undefined, { blanks, typedOver: { biography } });
      },
      () => showToast('error', t('settingsScreen:fixErrorFirst')),
    );

  return {
    value: (name: PersonalField) => form.values[name],
    /** The props of a control that reports through `onChange`. */
    field: form.field,
    set: (name: PersonalField, edit: string) => form.set(name, edit),
    /** The props of an `Input`. */
    textField: (name: PersonalField, label: string) => ({
      ...form.textField(name),
      label,
      placeholder: label,
    }),
    errors: form.errors,
    leadsTo: form.leadsTo,
    save,
    isSaving: update.busy,
    /** Only there when something was edited. */
    discard: form.edits && form.discard,
  };
}
