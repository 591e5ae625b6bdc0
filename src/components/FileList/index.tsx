import { StyleSheet, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { PickedFile } from '@/platform/documentPicker';
import type { StoredFile } from '@/records';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { TypedText } from '../TypedText';
import { openFile } from './openFile';

type ListedFile = PickedFile | Pick<StoredFile, 'fileName' | 'url'>;

interface FileListProps {
  files: readonly ListedFile[];
  /** Without it the files can only be looked at. */
  onRemove?: (place: number) => void;
  /** True while no file may be removed. */
  locked?: boolean;
}

const nameOf = (file: ListedFile) => ('url' in file ? file.fileName : file.name) || t('Generic:file');

/** A row for each file, with an eye icon that opens it. It can be read on white and on the page's grey. */
export function FileList({ files, onRemove, locked }: FileListProps) {
  if (files.length === 0) return null;
  return (
    <View role="list" style={styles.list}>
      {files.map((file, place) => {
        const name = nameOf(file);
        return (
          <View key={place} role="listitem" style={styles.row}>
            <Icon name="file" color={COLORS.TEXT_PRIMARY} />
            <View style={styles.name}>
              <TypedText text={name} numberOfLines={1} ellipsizeMode="middle" />
            </View>
            <IconButton
              name="eye"
              label={`${t('Generic:viewFile')} ${name}`}
              onPress={() => openFile(file)}
            />
            {onRemove && (
              <IconButton
                name="close"
                color={locked ? COLORS.MUTED : COLORS.RED}
                label={`${t('Generic:removeFile')} ${name}`}
                disabled={locked}
                onPress={() => onRemove(place)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: SIZES.BASE / 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: SIZES.BASE * 0.75,
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
  },
  name: { flex: 1, marginStart: SIZES.BASE / 2 },
});
