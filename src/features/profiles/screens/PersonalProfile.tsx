/*
 * Adds the patient's own fields to the personal page that both roles share: the blood group, the
 * weight and the height. The form comes from the caller, so edits here and in the shared fields
 * end up in the same save.
 */
import { StyleSheet } from 'react-native';
import { Input } from '@/components/Input';
import { Picker } from '@/components/Picker';
import { bloodGroupOptions } from '@/foundation/config/Constants';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { PersonalPage, type PersonalPageProps } from '../components/PersonalPage';

export function PersonalProfile(props: PersonalPageProps) {
  // The inputs get their value and handlers from `textField`. The picker takes `field` instead,
  // and is given its value and its change handler by hand.
  const { form } = props;
  return (
    <PersonalPage
      {...props}
      hasFreePicture
      afterPhone={
        <Picker
          {...form.field('bloodGroup')}
          noSearch
          title={t('settingsScreen:bloodGroup')}
          list={bloodGroupOptions}
          selectedValue={form.value('bloodGroup')}
          onValueChange={(name) => form.set('bloodGroup', name)}
          style={styles.picker}
        />
      }
      afterBirth={
        <>
          <Input
            {...form.textField('weight', t('settingsScreen:weightKg'))}
            {...form.leadsTo('height')}
            keyboardType="number-pad"
          />
          <Input {...form.textField('height', t('settingsScreen:heightCm'))} keyboardType="number-pad" />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ picker: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM } });
