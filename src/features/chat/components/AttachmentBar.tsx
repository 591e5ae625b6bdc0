/*
 * A row of equally wide buttons, one for each kind of file that can be attached. A press reports
 * the MIME pattern of that kind and leaves the choosing of a file to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

/**
 * Each `name` serves as key, icon name and translation key, as in `chat:video`, so a new entry
 * needs an icon and a text of that name. `as const` keeps the names literal for those typed uses.
 */
const KINDS = [
  { name: 'file', type: '*/*' },
  { name: 'picture', type: 'image/*' },
  { name: 'video', type: 'video/*' },
] as const;

export function AttachmentBar({ onChoose }: { onChoose: (types: string[]) => void }) {
  return (
    <View style={styles.bar}>
      {KINDS.map(({ name, type }) => (
        <Touchable key={name} role="button" onPress={() => onChoose([type])} style={styles.item}>
          <Icon name={name} size={25} color={COLORS.BLUE} />
          <Text h5>{t(`chat:${name}`)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  item: { flex: 1, alignItems: 'center', gap: SIZES.BASE / 4, paddingVertical: SIZES.BASE * 0.75 },
});
