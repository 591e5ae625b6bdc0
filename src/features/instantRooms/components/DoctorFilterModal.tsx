import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { GenderChoice, OneOfChoice } from '@/features/discovery/shared/DoctorFilter/choices';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { InstantDoctorFilters } from '../rules/instantDoctors';

interface DoctorFilterModalProps extends Pick<InstantDoctorFilters, 'gender' | 'rating'> {
  visible: boolean;
  /** Whether any doctor's gender is known. Otherwise a choice by gender would find nobody. */
  isGenderKnown: boolean;
  onHide: () => void;
  setGender: (gender: InstantDoctorFilters['gender']) => void;
  setRating: (rating: InstantDoctorFilters['rating']) => void;
  clearFilters: () => void;
}

/** Narrows the list of doctors behind it, at once with each choice. */
export function DoctorFilterModal(props: DoctorFilterModalProps) {
  const { visible, onHide } = props;
  const title = t('doctorFilter:filterBy');
  return (
    <Dialog sheet visible={visible} onDismiss={onHide} label={title} contentStyle={styles.content}>
      <DialogTitle title={title} onClose={onHide} />
      {props.isGenderKnown && (
        <GenderChoice
          title={t('doctorFilter:doctorGender')}
          value={props.gender}
          onChange={props.setGender}
        />
      )}
      <OneOfChoice
        title={t('doctorFilter:doctorRating')}
        stars
        options={[1, 2, 3, 4, 5].map((value) => ({ value, label: String(value) }))}
        value={props.rating}
        onChange={props.setRating}
      />
      <Block row style={styles.buttons}>
        <Button
          red
          text={t('doctorFilter:clearFilters')}
          onPress={props.clearFilters}
          style={styles.button}
        />
        <Button primary text={t('doctorFilter:showResults')} onPress={onHide} style={styles.button} />
      </Block>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: SIZES.BASE * 1.5 },
  buttons: { gap: SIZES.BASE },
  button: { flex: 1 },
});
