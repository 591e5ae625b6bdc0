/*
 * Connects a list read from the server to a `Picker`. The picker works with names and ids, while
 * the caller gets back the whole item, so `choose` looks the id up in the loaded list. Loading,
 * failure and emptiness all come from `choices`; the field holds no state.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Reading } from '@/store/useRead';
import { Picker, type PickerItem } from '../Picker';
import { RetryRow } from '../RetryRow';

export type Choice = PickerItem<number>;
/**
 * Only the parts of a reading that the field uses, so a caller can also pass a plain object of
 * this shape.
 */
export type Choices<Item = Choice> = Pick<Reading<Item[]>, 'data' | 'loading' | 'failed' | 'reload'>;

interface ChoiceFieldProps<Item> {
  ref?: Ref<FieldHandle>;
  label: TranslationKey;
  placeholder?: TranslationKey;
  choices: Choices<Item>;
  value: Choice | null;
  onChange: (choice: Item) => void;
  searchable?: boolean;
  error?: string;
  disabled?: boolean;
}

/**
 * A picker for a list from the server. It is disabled until the list is there, and offers to load it again if
 * that failed.
 */
export function ChoiceField<Item extends Choice>(props: ChoiceFieldProps<Item>) {
  const { ref, label, placeholder = 'Generic:select', choices, value, onChange, searchable, error } = props;
  // True for a missing list and for one that loaded with no items. During a reload that still has
  // its old items it is false, so the picker stays usable and keeps its usual placeholder.
  const isEmpty = !choices.data?.length;
  // Returns the full `Item`, with any fields beyond those of `Choice`. An id that is not in the
  // list is ignored.
  function choose(id: number) {
    const choice = choices.data?.find((each) => each.id === id);
    if (choice) onChange(choice);
  }
  return (
    <View style={styles.field}>
      <Picker
        ref={ref}
        title={t(label)}
        placeholder={t(choices.loading && isEmpty ? 'Generic:loading' : placeholder)}
        list={choices.data}
        selectedValue={value?.name ?? ''}
        onValueChange={(_, id) => choose(id)}
        noSearch={!searchable}
        error={error}
        disabled={props.disabled || isEmpty}
      />
      {choices.failed && <RetryRow onRetry={choices.reload} />}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SIZES.BASE / 2, marginBottom: SIZES.INPUT_MARGIN_BOTTOM } });
