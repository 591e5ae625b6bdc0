/*
 * Draws a sheet's heading with a close button beside it; the title takes all the free width, so a
 * long one wraps instead of pushing the button off the row.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';

export const SheetTitle = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <Block row style={styles.row}>
    <Text h2 bold left ternary role="heading" style={styles.title}>
      {title}
    </Text>
    <IconButton name="close" label={t('Generic:dismiss')} onPress={onClose} />
  </Block>
);

const styles = StyleSheet.create({ row: { alignItems: 'center' }, title: { flex: 1 } });
