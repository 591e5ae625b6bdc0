/*
 * Two cards side by side lead to the calendar and to the availability page. A press only hands the
 * route name to `onOpen`, so the row needs no navigation object of its own.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryCard2 } from '@/components/CategoryCard2';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

/**
 * The union in `onOpen` lets the compiler reject a card that names another route.
 */
export const CalendarNavigator = ({ onOpen }: { onOpen: (route: 'Calendar' | 'Availability') => void }) => (
  <View style={styles.row}>
    <CategoryCard2
      text={t('Calendar:calendar')}
      top={<Icon name="stethoscope" size={30} />}
      onPress={() => onOpen('Calendar')}
    />
    <CategoryCard2
      text={t('Calendar:availability')}
      top={<Icon name="clock" size={30} />}
      onPress={() => onOpen('Availability')}
    />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 } });
