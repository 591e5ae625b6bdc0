import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import type { LocationRequest } from '@/foundation/location';
import { countryRow, useCountries } from '@/foundation/location/countries';
import { SIZES } from '@/foundation/theme';
import { Dialog } from '../Dialog';
import { DialogAnswers } from '../DialogAnswers';
import { Picker } from '../Picker';
import { Text } from '../Text';

const DEFAULT = { country_code: 'LY', country_name: 'Libya' };

/** Asks for the country when it could not be found. Closing it keeps the default. */
export function CountryPicker({
  fetchLocationAction,
}: {
  fetchLocationAction: (request: LocationRequest) => void;
}) {
  const countries = useCountries();
  const [code, setCode] = useState(DEFAULT.country_code);
  const list = countries.map((country) => ({ id: country.code, name: countryRow(country) }));
  const title = `${t('Generic:select')} ${t('doctorCard:country')}`;

  const keepDefault = () => fetchLocationAction({ manual: true, ...DEFAULT });
  function confirm() {
    const country_name = countries.find((country) => country.code === code)?.nameEn ?? DEFAULT.country_name;
    fetchLocationAction({ manual: true, country_code: code, country_name });
  }

  return (
    <Dialog
      visible
      ignoreBackdrop
      onDismiss={keepDefault}
      label={title}
      style={styles.card}
      contentStyle={styles.content}
    >
      <Text h2 bold ternary center role="heading">
        {title}
      </Text>
      <Picker
        primary
        list={list}
        selectedValue={list.find(({ id }) => id === code)?.name ?? ''}
        onValueChange={(_, id) => setCode(id)}
      />
      <DialogAnswers
        safeText={t('notificationsScr:close')}
        onSafePress={keepDefault}
        primary
        text={t('Generic:select')}
        onPress={confirm}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: '85%' },
  content: { gap: SIZES.BASE * 0.75 },
});
