/*
 * Draws the controls that narrow a list: a search strip with a filter button and, on request, a
 * row with a city picker and a button to clear. It holds no state: the values come from the
 * narrowing state, and each change goes back through its actions, which the parent shares with the
 * list.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/Picker';
import { SearchStrip } from '@/components/SearchStrip';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Narrowing } from '../hooks/useNarrowing';

interface SearchHeadProps extends Narrowing {
  placeholder: string;
  /**
   * Without it the whole second row is left out, and the clear button with it.
   */
  withCities: boolean;
}

/** The search field and the choice of a city, above a list of clinics or of their doctors. */
export function SearchHead({ state, actions, placeholder, withCities }: SearchHeadProps) {
  // Until the cities are known, the picker lists just the current location, so the selected value
  // still has an entry. A list that was read but is empty stays empty.
  const cities = state.clinicCities ?? [state.location];
  return (
    <View style={styles.head}>
      <SearchStrip
        value={state.search}
        onChangeText={actions.handleSearchDebounce}
        placeholder={placeholder}
        rightIcon={<Icon name="filter" size={25} />}
        text={t('doctorFilter:filters')}
        onIconPress={actions.openFilter}
      />
      {withCities && (
        <View style={styles.row}>
          <Picker
            noSearch
            primary
            height={SIZES.TOUCH_TARGET}
            list={cities.map((name, id) => ({ id, name }))}
            selectedValue={state.location}
            onValueChange={(location) => actions.onApply(location)}
            style={styles.city}
          />
          <Button
            white
            width="38%"
            height={SIZES.TOUCH_TARGET}
            text={t('doctorProfile:clearAll')}
            onPress={actions.refreshPage}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: SIZES.BASE / 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 2 },
  city: { flex: 1 },
});
