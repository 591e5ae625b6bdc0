/*
 * Shows the picker in four set-ups, each driven by state kept here, so a choice made on the page
 * comes back through `selectedValue`. Nothing is stored beyond the component's life. The gender
 * sample also derives its error from its own state: the message shows until a gender is picked.
 */
import { useState } from 'react';
import { Picker } from '@/components/Picker';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { Row } from './Row';
import { Section } from './Section';

/**
 * The id is the place in the list, from 0, so equal names still get different ids.
 */
const listOf = (names: string[]) => names.map((name, id) => ({ id, name }));
const BLOOD_GROUPS = listOf(['A+', 'A-', 'B+', 'B-', 'AB+', 'AB-', 'O+', 'O-']);
/**
 * Index 0 gives '5' and index 39 gives '200'; the starting price '45' is at index 8.
 */
const PRICES = listOf(Array.from({ length: 40 }, (_, index) => String(5 * (index + 1))));

export function PickerSection() {
  const [bloodGroup, setBloodGroup] = useState('');
  const [gender, setGender] = useState('');
  const [price, setPrice] = useState('45');
  // Both pickers in the row read this one price, so a choice in the first also shows in the
  // disabled one.
  const prices = { list: PRICES, selectedValue: price, onValueChange: setPrice };
  return (
    <Section title="Picker">
      <Picker
        title={t('settingsScreen:bloodGroup')}
        list={BLOOD_GROUPS}
        selectedValue={bloodGroup}
        onValueChange={setBloodGroup}
        tooltip={<Text h4>{t('landingScreen:caringForYou')}</Text>}
      />
      <Picker
        title={t('settingsScreen:gender')}
        mandatory
        noSearch
        list={listOf([t('registerDetails:female'), t('registerDetails:male')])}
        selectedValue={gender}
        onValueChange={setGender}
        error={gender ? '' : t('registerDetails:selectGender')}
      />
      <Row>
        <Picker {...prices} title={t('doctorFilter:price')} primary backgroundColor />
        <Picker {...prices} title={t('settingsScreen:age')} disabled />
      </Row>
    </Section>
  );
}
