/*
 * Draws the form for one prescription and holds no state of its own. Values and their handlers
 * come from `form`, the options from `lists`, and a press on the footer button goes out through
 * `onSavePress`. Small local helpers build each kind of field, so that the lock during a save and
 * the binding to the form are the same everywhere. Above the fields come a retry row when a list
 * has failed, and a notice when the prescription was changed meanwhile.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ChoiceField } from '@/components/ChoiceField';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Input } from '@/components/Input';
import { RetryRow } from '@/components/RetryRow';
import type { Form } from '@/foundation/forms/useForm';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentPrescription } from '@/records';
import { PrescribedMeanwhile } from '../components/PrescribedMeanwhile';
import type { PrescriptionLists } from '../hooks/usePrescriptionLists';
import type { PrescriptionValues } from '../state/prescriptionValues';

interface AddPrescriptionProps {
  form: Form<PrescriptionValues>;
  lists: PrescriptionLists;
  /** The newer version, if somebody has changed the prescription meanwhile. */
  changedMeanwhile?: AppointmentPrescription;
  /**
   * Throws away what was entered. Undefined hides the button.
   */
  discard?: () => void;
  /** A save is running. The fields are locked, since a change made now would not be saved. */
  busy: boolean;
  onSavePress: () => void;
}

export function AddPrescription({
  form,
  lists,
  changedMeanwhile,
  discard,
  busy,
  onSavePress,
}: AddPrescriptionProps) {
  // Either may be unset, hence the optional reads below. A choice marked `isOther` opens a text
  // field for a name of the doctor's own.
  const { medicineName, route } = form.values;
  // Only the failed ones are kept, so a retry does not load again a list that is already here.
  const missing = [lists.medicineName, lists.route, lists.frequency, lists.duration].filter(
    ({ failed }) => failed,
  );

  // One `name` picks both the form field and the list of options, so a new choice needs the same
  // key in the form's values and in `PrescriptionLists`.
  const choice = (name: keyof PrescriptionLists, label: TranslationKey) => (
    <ChoiceField
      {...form.field(name)}
      label={label}
      // One "try again" row above the form covers every list that has failed.
      choices={{ ...lists[name], failed: false }}
      searchable={name === 'medicineName'}
      disabled={busy}
    />
  );
  // Puts an amount and its unit side by side at equal width. The amount arrives as a finished
  // element, while the unit is named by its key and built here.
  const withUnit = (amount: ReturnType<typeof choice>, unit: keyof PrescriptionLists) => (
    <View style={styles.pair}>
      <View style={styles.half}>{amount}</View>
      <View style={styles.half}>{choice(unit, 'AppointmentDetails:unit')}</View>
    </View>
  );
  // Has no label, only a placeholder, because it stands right under the choice that it completes.
  const freeName = (name: 'otherMedicationName' | 'otherRouteName', label: TranslationKey) => (
    <Input {...form.textField(name)} placeholder={t(label)} autoCorrect={false} editable={!busy} />
  );

  return (
    <GlobalWrapper
      scroll
      style={styles.page}
      footer={
        <>
          <Button
            main
            secondary
            text={t('AppointmentDetails:add')}
            loading={busy}
            disabled={busy}
            onPress={onSavePress}
          />
          {/* What was entered outlives the page, so there must be a way to throw it away. */}
          {discard && <Button white text={t('Generic:discard')} disabled={busy} onPress={discard} />}
        </>
      }
    >
      {missing.length > 0 && (
        <RetryRow onRetry={() => missing.forEach(({ reload }) => reload())} style={styles.retry} />
      )}
      {changedMeanwhile && <PrescribedMeanwhile item={changedMeanwhile} />}
      {choice('medicineName', 'healthRecords:nameMedication')}
      {medicineName?.isOther && freeName('otherMedicationName', 'healthRecords:nameMedication')}
      {choice('route', 'healthRecords:mRoute')}
      {route?.isOther && freeName('otherRouteName', 'healthRecords:mRoute')}
      {withUnit(choice('frequency', 'healthRecords:mfrequency'), 'freqUnit')}
      {withUnit(choice('duration', 'Calendar:duration'), 'durUnit')}
      <Input
        {...form.textField('description')}
        multiline
        height={100}
        label={t('healthRecords:description')}
        placeholder={t('healthRecords:dInstructions')}
        editable={!busy}
      />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE / 4 },
  retry: { marginBottom: SIZES.BASE * 0.75 },
  pair: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  half: { flex: 1 },
});
