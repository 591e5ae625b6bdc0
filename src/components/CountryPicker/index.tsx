import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { searchable } from '@/foundation/format/searchable';
import { t } from '@/foundation/i18n';
import type { LocationRequest } from '@/foundation/location';
import { countryRow, useCountries } from '@/foundation/location/countries';
import { SIZES } from '@/foundation/theme';
import { Button } from '../Button';
import { Dialog } from '../Dialog';
import { Picker } from '../Picker';
import { Text } from '../Text';

const DEFAULT = { country_code: 'LY', country_name: 'Libya' };

/** Asks for the country if it could not be found. Prices and ways to pay depend on it, so nobody can skip this. */
export function CountryPicker({
  fetchLocationAction,
}: {
  fetchLocationAction: (request: LocationRequest) => void;
}) {
  const countries = useCountries();
  const [code, setCode] = useState(DEFAULT.country_code);
  const list = countries.map((country) => ({
    id: country.code,
    name: countryRow(country),
    letter: searchable(country.name)[0]?.toUpperCase(),
  }));
  const title = `${t('Generic:select')} ${t('doctorCard:country')}`;

  function confirm() {
    const country_name = countries.find((country) => country.code === code)?.nameEn ?? DEFAULT.country_name;
    fetchLocationAction({ manual: true, country_code: code, country_name });
  }

  return (
    <Dialog visible label={title} style={styles.card} contentStyle={styles.content}>
      <Text h2 bold ternary center role="heading">
        {title}
      </Text>
      <Picker
        primary
        list={list}
        selectedValue={list.find(({ id }) => id === code)?.name ?? ''}
        onValueChange={(_, id) => setCode(id)}
      />
      <Button primary text={t('Generic:select')} onPress={confirm} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: '85%' },
  content: { gap: SIZES.BASE * 0.75 },
});
