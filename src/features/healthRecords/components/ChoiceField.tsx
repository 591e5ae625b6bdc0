/*
 * Wraps the `Picker` for choices that are loaded from elsewhere, and adds a retry row when loading
 * has failed. The caller owns the chosen value and the list's state, and this component only
 * derives from them what to show and whether one can choose.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picker, type PickerItem } from '@/components/Picker';
import { RetryRow } from '@/components/RetryRow';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Reading } from '@/store/useRead';

export type Choice = PickerItem<number>;
export type Choices = Pick<Reading<Choice[]>, 'data' | 'loading' | 'failed' | 'reload'>;

interface ChoiceFieldProps {
  ref?: Ref<View>;
  label: TranslationKey;
  placeholder?: TranslationKey;
  choices: Choices;
  value: Choice | null;
  onChange: (choice: Choice) => void;
  searchable?: boolean;
  error?: string;
  disabled?: boolean;
}

/** One entry of a list that the server has to send first. */
export function ChoiceField(props: ChoiceFieldProps) {
  const { ref, label, placeholder = 'Generic:select', choices, value, onChange, searchable, error } = props;
  // True for a missing list as well as an empty one, and the picker is then disabled. A list that
  // is being reloaded stays usable and keeps its normal placeholder, because the loading text
  // needs both conditions.
  const isEmpty = !choices.data?.length;
  return (
    <View ref={ref} collapsable={false} style={styles.field}>
      <Picker
        title={t(label)}
        placeholder={t(choices.loading && isEmpty ? 'Generic:loading' : placeholder)}
        list={choices.data}
        selectedValue={value?.name ?? ''}
        onValueChange={(name, id) => onChange({ id, name })}
        noSearch={!searchable}
        error={error}
        disabled={props.disabled || isEmpty}
      />
      {choices.failed && <RetryRow onRetry={choices.reload} />}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SIZES.BASE / 2, marginBottom: SIZES.INPUT_MARGIN_BOTTOM } });
