import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ErrorText } from '@/components/ErrorText';
import { FileList } from '@/components/FileList';
import { pickFiles } from '@/components/FileList/pickFiles';
import { Icon } from '@/components/Icon';
import { useFieldHandle } from '@/components/useFieldHandle';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { alert } from '@/platform/alert';
import type { FormFiles, RecordFile } from '../state/types';

interface FilesFieldProps {
  ref?: Ref<FieldHandle>;
  value: FormFiles;
  onChange: (files: RecordFile[]) => void;
  /** The content types that can be picked. Without the list, any can. */
  types?: string[];
  /** Shows an alert when the user closes the file picker without a choice, or when picking fails. */
  alerting?: boolean;
  /** Clears the message "files are missing" as soon as the user opens the file picker. */
  forgiving?: boolean;
  /** The form holds this, since it cannot be saved while a file is being picked. */
  isPicking: boolean;
  setPicking: (isPicking: boolean) => void;
  error?: string;
  disabled?: boolean;
}

export function FilesField({ ref, ...props }: FilesFieldProps) {
  const { control, box } = useFieldHandle<View>(ref);
  const {
    value: files,
    onChange,
    types,
    alerting,
    forgiving,
    isPicking,
    setPicking,
    error,
    disabled,
  } = props;
  if (!files) return <ErrorText error={t('healthRecords:filesUnreadable')} />;

  async function attach(held: RecordFile[]) {
    setPicking(true);
    // Setting the same files again clears the field's error.
    if (forgiving) onChange(held);
    try {
      const picked = await pickFiles(types);
      if (picked?.length) onChange([...held, ...picked]);
      else if (!picked && alerting) alert(t('healthRecords:fileCancel'));
    } catch (failure) {
      if (alerting) alert(`Unknown Error: ${JSON.stringify(failure)}`);
    }
    setPicking(false);
  }

  return (
    <View ref={box} collapsable={false} style={styles.field}>
      <FileList
        files={files}
        locked={disabled || isPicking}
        onRemove={(place) => onChange(files.filter((_, other) => other !== place))}
      />
      <View>
        <ErrorText error={error} about={t('healthRecords:attachFile')} />
        <Button
          ref={control}
          white
          height={SIZES.TOUCH_TARGET}
          text={t('healthRecords:attachFile')}
          left={<Icon name="attach" size={20} color={COLORS.TEXT_TERNARY} />}
          loading={isPicking}
          disabled={disabled || isPicking}
          onPress={() => attach(files)}
          style={!!error && styles.wrong}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: SIZES.BASE / 2, marginTop: SIZES.BASE / 2 },
  wrong: { borderWidth: SIZES.INPUT_BORDER_WIDTH, borderColor: COLORS.RED },
});
