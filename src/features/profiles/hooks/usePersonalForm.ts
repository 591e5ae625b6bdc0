import { useEffectEvent, useLayoutEffect } from 'react';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import type { Profile } from '@/records';
import {
  correctedSince,
  personalChanges,
  personalErrors,
  personalFields,
  SENTENCES,
  shownValue,
  typingChecks,
  type PersonalField,
} from '../rules/personalFields';
import { useProfileUpdate } from '../shared/useProfileUpdate';
import type { ProfileChanges } from '../state/profileUpdateAction';

export type PersonalForm = ReturnType<typeof usePersonalForm>;
type Values = Record<PersonalField, string>;

const DRAFT_KEY = 'profile';

/** The form of a user's own profile. `blanks` are saved along with the edits, for members that the record lacks. */
export function usePersonalForm(profile: Profile | null, blanks: ProfileChanges) {
  const shown = Object.fromEntries(
    personalFields.map((name) => [name, profile ? shownValue(profile, {}, name) : '']),
  ) as Values;
  const form = useForm<Values>(
    shown,
    (_, edits) => (profile ? personalErrors(profile, edits) : {}),
    typingChecks,
    DRAFT_KEY,
    SENTENCES,
  );
  const update = useProfileUpdate({
    draftKey: DRAFT_KEY,
    onChangedMeanwhile: (biography: string) => form.showBoth('biography', biography),
  });

  // If a choice or a short text was corrected elsewhere meanwhile, what was entered here gives way to it.
  const dropCorrected = useEffectEvent(() => {
    if (!profile || update.busy) return;
    const corrected = correctedSince(form.opened, shown);
    if (corrected.length > 0) form.letGo(corrected);
  });
  useLayoutEffect(() => dropCorrected(), [profile, update.busy]);

  const save = () =>
    form.submit(
      (_, { biography }) => {
        update.send(personalChanges(form.edits ?? {}), undefined, { blanks, typedOver: { biography } });
      },
      // A wrong name needs no toast: the message at its field says enough.
      ({ firstName, lastName }) => {
        if (!firstName && !lastName) showToast('error', t('settingsScreen:fixErrorFirst'));
      },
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
    /** Absent until something was edited. */
    discard: form.edits && form.discard,
  };
}
