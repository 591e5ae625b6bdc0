/*
 * Shows one prescription as a card: medication, frequency, duration, route and, if there is one,
 * the doctor's note. Pressing the note opens it in a dialog. With `actions`, the card also gets
 * two buttons: edit calls the parent at once, while delete asks for confirmation first. The card
 * changes no data itself; it hands the item to the parent's callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { Icon, type IconName } from '@/components/Icon';
import { MessageModal } from '@/components/MessageModal';
import { Text } from '@/components/Text';
import { wordFit } from '@/components/Text/wordFit';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { t, type TranslationKey } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentPrescription } from '@/records';
import { wordsOf } from '../shared/wordsOf';

export interface PrescriptionActions {
  onEdit: (item: AppointmentPrescription) => void;
  onDelete: (item: AppointmentPrescription) => void;
}

interface DoctorPrescriptionCardProps {
  item: AppointmentPrescription;
  /** Only a doctor may edit and delete; a patient's card has no buttons. */
  actions?: PrescriptionActions;
  /** Shows the whole note instead of its first line. */
  wholeNote?: boolean;
}

/**
 * Leaves out empty words, so that no separator is left hanging: '2' and 'daily' with ', ' give '2,
 * daily', but '2' and an empty unit give '2'.
 */
const joined = (separator: string, ...words: string[]) => words.filter(Boolean).join(separator);

export function DoctorPrescriptionCard({ item, actions, wholeNote }: DoctorPrescriptionCardProps) {
  // One state serves both dialogs, so they can't be open together. Undefined means that both are
  // closed.
  const [dialog, setDialog] = useState<'note' | 'delete'>();
  const close = () => setDialog(undefined);
  const words = wordsOf(item);
  // A null or missing note becomes an empty string, and the card then leaves out the note's cell.
  const note = item.note ?? '';

  // Builds one of the card's buttons. The spoken label adds the medication, because in a list of
  // cards the words for edit and delete alone wouldn't tell which prescription they belong to.
  const action = (label: TranslationKey, icon: IconName, color: string, onPress: () => void) => (
    <Touchable
      role="button"
      aria-label={`${t(label)}, ${words.medication}`}
      onPress={onPress}
      style={styles.action}
    >
      <Icon name={icon} size={18} color={color} />
      <Text h4 bold color={color}>
        {t(label)}
      </Text>
    </Touchable>
  );

  // Closes the question before telling the parent, so it doesn't stay open over the card while the
  // deletion is under way.
  function remove() {
    close();
    actions?.onDelete(item);
  }

  // In the cell, each run of spaces and line breaks in the note becomes one space. Otherwise a
  // note with an early line break would fill little of the single line. The dialog shows the note
  // with its own line breaks.
  return (
    <View role="listitem" style={[styles.card, actions && styles.withActions]}>
      <TypedText bold text={words.medication} style={styles.name} />
      <View style={styles.row}>
        <Cell label="healthRecords:mfrequency" text={joined(', ', words.frequency, words.frequencyUnit)} />
        <Cell label="Calendar:duration" text={joined(' ', words.duration, words.durationUnit)} />
      </View>
      <View style={styles.row}>
        <Cell label="healthRecords:mRoute" text={words.route} />
        {!!note && (
          <Touchable role="button" onPress={() => setDialog('note')} style={styles.half}>
            <Cell
              label="AppointmentDetails:doctorNotes"
              text={note.replace(/\s+/g, ' ')}
              lines={wholeNote ? undefined : 1}
            />
          </Touchable>
        )}
      </View>
      {actions && (
        <View style={styles.row}>
          {action('healthRecords:edit', 'pencil', COLORS.BLACK, () => actions.onEdit(item))}
          {action('healthRecords:delete', 'bin', COLORS.RED, () => setDialog('delete'))}
        </View>
      )}
      <Dialog
        visible={dialog === 'note'}
        label={t('AppointmentDetails:doctorNotes')}
        onDismiss={close}
        contentStyle={styles.dialog}
      >
        <Text h2 bold center ternary role="heading">
          {t('AppointmentDetails:doctorNotes')}
        </Text>
        <View style={styles.box}>
          <TypedText text={note} />
        </View>
        <Button secondary text={t('changePhone:ok')} onPress={close} />
      </Dialog>
      <MessageModal
        visible={dialog === 'delete'}
        title={words.medication}
        content={t('Alert:delete')}
        acceptButton={t('healthRecords:delete')}
        acceptButtonAction={remove}
        cancelButton={t('Alert:cancel')}
        cancelButtonAction={close}
      />
    </View>
  );
}

/**
 * Without `lines`, the text wraps over as many lines as it needs.
 */
const Cell = ({ label, text, lines }: { label: TranslationKey; text: string; lines?: number }) => (
  <View style={[styles.box, styles.half]}>
    <Text h5 left {...wordFit(t(label))}>
      {t(label)}
    </Text>
    <TypedText text={text} numberOfLines={lines} />
  </View>
);

/**
 * Two cells with `half` share a row equally and shrink a little to make room for the gap. A cell
 * that is alone, such as the route when there is no note, grows to the full width. `withActions`
 * must come after `card` in the style list so that its smaller bottom padding applies.
 */
const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE / 2 },
  withActions: { paddingBottom: SIZES.BASE / 4 },
  name: { fontSize: SIZES.H3 },
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: '50%' },
  box: {
    padding: SIZES.BASE / 2,
    borderWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
    borderRadius: SIZES.CARD_ROUNDED,
  },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.BASE / 2,
    minHeight: SIZES.TOUCH_TARGET,
  },
  dialog: { gap: SIZES.BASE },
});
