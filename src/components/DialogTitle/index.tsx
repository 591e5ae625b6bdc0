import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { IconButton } from '../IconButton';
import { RefreshPlace } from '../RefreshControl';
import { Text } from '../Text';

/** The first line of a dialog or sheet, with the cross that closes it. */
export const DialogTitle = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <Block row style={styles.row}>
    <Text h2 bold left ternary role="heading" style={styles.title}>
      {title}
    </Text>
    <RefreshPlace />
    <IconButton name="close" label={t('notificationsScr:close')} onPress={onClose} style={styles.close} />
  </Block>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  title: { flex: 1 },
  // The cross can be touched beyond its picture. This margin lines the picture up with the ends of the other lines.
  close: { marginEnd: -SIZES.BASE * 0.6 },
});
