import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { VectorFile } from '@/platform/vector';

const SIZE = 34;

/** A speciality's picture, or a plain disc for one that has none. */
export const SpecialityIcon = ({ uri }: { uri?: string | null }) =>
  uri ? <VectorFile source={{ uri }} width={SIZE} height={SIZE} /> : <View style={styles.placeholder} />;

const styles = StyleSheet.create({
  placeholder: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: COLORS.TERNARY },
});
