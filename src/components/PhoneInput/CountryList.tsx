/*
 * Turns the countries into rows for a searchable picker in a dialog. The country code is the id of
 * its row, so a choice is reported by code and does not depend on the translated name or the place
 * in the list.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { countryRow, useCountries } from '@/foundation/location/countries';
import { Dialog } from '../Dialog';
import { PickerPanel } from '../Picker/PickerPanel';
import { callingCodeOf } from './numbering';

interface CountryListProps {
  /**
   * A code without a row gives the panel no selected label.
   */
  chosen: string;
  /**
   * Only the code is passed on, so the caller also has to take the list away.
   */
  onChoose: (country: string) => void;
  onClose: () => void;
}

// Without it the plus sign would follow the digits in an Arabic line.
const LEFT_TO_RIGHT_MARK = '\u200e';

/** The countries with their calling codes; a search finds either. */
export function CountryList({ chosen, onChoose, onClose }: CountryListProps) {
  // The empty array drops a country without a calling code, as no number could be read for it.
  const rows = useCountries().flatMap((country) => {
    const callingCode = callingCodeOf(country.code);
    return callingCode
      ? [{ id: country.code, name: `${countryRow(country)}  ${LEFT_TO_RIGHT_MARK}${callingCode}` }]
      : [];
  });
  const title = t('changePhone:countryCode');

  return (
    <Dialog
      visible
      label={title}
      onDismiss={onClose}
      scroll={false}
      style={styles.card}
      contentStyle={styles.content}
    >
      <PickerPanel
        dataSource={rows}
        selectedLabel={rows.find(({ id }) => id === chosen)?.name}
        showSearchBar
        showPickerTitle
        pickerTitle={title}
        onChoose={(_, { id }) => onChoose(id)}
        onClose={onClose}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { height: '85%' },
  content: { padding: 0 },
});
