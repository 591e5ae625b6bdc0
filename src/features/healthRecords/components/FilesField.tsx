import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ErrorText } from '@/components/ErrorText';
import { FileList } from '@/components/FileList';
import { pickFiles } from '@/components/FileList/pickFiles';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { alert } from '@/platform/alert';
import type { FormFiles, RecordFile } from '../state/types';

interface FilesFieldProps {
  ref?: Ref<View>;
  value: FormFiles;
  onChange: (files: RecordFile[]) => void;
  /** The content types on offer; all, unless said. */
  types?: string[];
  /** A pick that was left, or has failed, is told in an alert. */
  alerting?: boolean;
  /** Held by the form, whose save has to wait for the files. */
  isPicking: boolean;
  setPicking: (isPicking: boolean) => void;
  error?: string;
  disabled?: boolean;
}

export function FilesField(props: FilesFieldProps) {
  const { ref, value: files, onChange, types, alerting, isPicking, setPicking, error, disabled } = props;
  if (!files) return <ErrorText error={t('healthRecords:filesUnreadable')} />;

  async function attach(held: RecordFile[]) {
    setPicking(true);
    // Takes the message away.
    onChange(held);
    try {
      const picked = await pickFiles(types);
      if (picked) onChange([...held, ...picked]);
      else if (alerting) alert(t('healthRecords:fileCancel'));
    } catch (failure) {
      if (alerting) alert(`Unknown Error: ${JSON.stringify(failure)}`);
    }
    setPicking(false);
  }

  return (
    <View ref={ref} collapsable={false} style={styles.field}>
      <FileList
        files={files}
        locked={disabled || isPicking}
        onRemove={(place) => onChange(files.filter((_, other) => other !== place))}
      />
      <ErrorText error={error} />
      <Button
        white
        height={SIZES.TOUCH_TARGET}
        text={t('healthRecords:attachFile')}
        left={<Icon name="attach" size={20} color={COLORS.TEXT_TERNARY} />}
        loading={isPicking}
        disabled={disabled || isPicking}
        onPress={() => attach(files)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SIZES.BASE / 2, marginTop: SIZES.BASE / 2 } });
