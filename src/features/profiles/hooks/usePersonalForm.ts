import { showToast } from '@/components/Toast';
import { useDraft } from '@/foundation/forms/useDraft';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { bothTexts } from '@/foundation/request';
import type { DoctorProfile, Profile } from '@/records';
import {
  personalChanges,
  personalErrors,
  shownValue,
  typingChecks,
  type PersonalEdits,
  type PersonalField,
} from '../rules/personalFields';
import { useProfileUpdate } from '../shared/useProfileUpdate';
import type { ProfileChanges } from '../state/profileUpdateAction';

export type PersonalForm = ReturnType<typeof usePersonalForm>;

const DRAFT = 'profile';

/**
 * Holds the edits alone, so that a fresh record changes only the fields that nobody has touched. `blanks` are
 * saved with them, for what the record lacks.
 */
export function usePersonalForm(profile: Profile | null, blanks: ProfileChanges) {
  const form = useForm<PersonalEdits>(
    {},
    (edits) => (profile ? personalErrors(profile, edits) : {}),
    typingChecks,
    DRAFT,
  );
  // The biography is told against the one over which it was typed.
  const [typedOver, setTypedOver] = useDraft<Partial<DoctorProfile>>(`${DRAFT}, opened`);
  const update = useProfileUpdate({
    draft: DRAFT,
    onSuccess: () => setTypedOver(undefined),
    onChangedMeanwhile(biography: string) {
      form.set('biography', bothTexts(biography, form.values.biography ?? ''));
      setTypedOver({ biography });
    },
  });

  const value = (name: PersonalField) => (profile ? shownValue(profile, form.values, name) : '');
  const save = () =>
    form.submit(
      (edits) => {
        update.send(personalChanges(edits), undefined, { blanks, typedOver });
      },
      () => showToast('error', t('settingsScreen:fixErrorFirst')),
    );

  return {
    value,
    set: (name: PersonalField, edit: string) => form.set(name, edit),
    /** The props of an `Input`. */
    textField: (name: PersonalField, label: string) => ({
      ...form.textField(name),
      onChangeText(edit: string) {
        if (name === 'biography') setTypedOver(typedOver ?? (profile as DoctorProfile));
        form.set(name, edit);
      },
      value: value(name),
      label,
      placeholder: label,
    }),
    errors: form.errors,
    leadsTo: form.leadsTo,
    save,
    isSaving: update.busy,
  };
}
