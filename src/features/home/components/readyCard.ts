import type { ViewStyle } from 'react-native';
import { card } from '@/foundation/theme';

/** The card of an appointment that is about to start. It fills its page of the carousel, and its shadow lifts it. */
export const readyCard: ViewStyle = {
  ...card,
  flex: 1,
  paddingVertical: 0,
  boxShadow: '0 3px 8px rgba(29, 53, 87, 0.15)',
};
