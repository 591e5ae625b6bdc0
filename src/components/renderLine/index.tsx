import { View } from 'react-native';
import { COLORS } from '@/foundation/theme';

/** A line across its container, between the sections of a card. */
export const renderLine = (color: string = COLORS.BORDER) => (
  <View style={{ alignSelf: 'stretch', borderWidth: 0.4, borderColor: color, marginVertical: 10 }} />
);
