import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { convertToLocal, convertToLocalAr } from '@/foundation/format/dates';
import { isRTL, t } from '@/foundation/i18n';
import type { ServerDateTime } from '@/records';

interface NearestAvailabilityProps {
  start: ServerDateTime;
  /** The name of the clinic, on a card that names several. */
  place?: string | null;
  style?: StyleProp<ViewStyle>;
}

export function NearestAvailability({ start, place, style }: NearestAvailabilityProps) {
  const time = (isRTL ? convertToLocalAr : convertToLocal)(start);
  return (
    <View style={style}>
      <Text h5 secondary left>
        {t('BookAppointment:nearestAvailability')}
      </Text>
      <Text h5 bold ternary left>
        {/* The time of day is never parted from its "am". */}
        {time.replace(/ (\S+)$/, '\u00a0$1')}
      </Text>
      {!!place && <Text h5 left>{`(${place})`}</Text>}
    </View>
  );
}
