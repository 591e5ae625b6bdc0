import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { GenderChoice } from '@/components/GenderChoice';
import { Input } from '@/components/Input';
import { PhoneInput } from '@/components/PhoneInput';
import { Radio } from '@/components/Radio';
import { Text } from '@/components/Text';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { ClinicWizard } from '../hooks/useClinicWizard';
import { useShortfallAlert } from '../hooks/useShortfallAlert';
import { stepStyles } from './styles';

const LONGEST_NAME = 100;

/** For whom the visit is: the patient, or somebody without an account. */
export function ClinicPatientType({ state, actions }: ClinicWizard) {
  const { isForOther, other } = state;
  useShortfallAlert(state.checkout.isCombinedInsufficient);
  const question = t('AppointmentsScreen:appoitmentTypeMsg');

  const choice = (forOther: boolean, label: TranslationKey, remark: string) => (
    <Block row style={styles.choice}>
      <Radio
        label={t(label)}
        checkValue={isForOther === forOther}
        disabled={isForOther !== forOther}
        onChange={() => actions.setIsForOther(forOther)}
      />
      <Text h5>{`(${remark})`}</Text>
    </Block>
  );
  const field = (name: 'firstName' | 'lastName' | 'age') => ({
    ...other.textField(name),
    label: t(`settingsScreen:${name}`),
    disable: !isForOther,
    // Otherwise the phone would offer its owner's name and age.
    autoComplete: 'off' as const,
  });

  return (
    <>
      <Text h3 left>{`${question}:`}</Text>
      <Block role="radiogroup" aria-label={question} style={[stepStyles.card, styles.choices]}>
        {choice(
          false,
          'AppointmentsScreen:forMyself',
          `${t('AppointmentsScreen:byDefault')} ${t('AppointmentsScreen:user')}`,
        )}
        {choice(true, 'AppointmentsScreen:forSomeoneElse', t('AppointmentsScreen:notAUser'))}
      </Block>
      <Block>
        <Input {...field('firstName')} {...other.leadsTo('lastName')} maxLength={LONGEST_NAME} />
        <Input {...field('lastName')} {...other.leadsTo('phone')} maxLength={LONGEST_NAME} />
        <PhoneInput {...other.field('phone')} label={t('settingsScreen:mobileNumber')} />
        <Input {...field('age')} keyboardType="numeric" />
        <GenderChoice
          value={other.values.gender}
          disabled={!isForOther}
          onChange={(gender) => other.set('gender', gender)}
        />
      </Block>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { paddingVertical: SIZES.BASE / 2 },
  choice: { flexWrap: 'wrap', alignItems: 'center', columnGap: SIZES.BASE / 2 },
});
