/*
 * Fills a sheet with the patient's facts, two notes, a row of tiles and one button that saves both
 * notes. The appointment arrives as a read, and everything below the title is drawn by Loaded from
 * its data. The notes come from the caller: the fields write into them, and the button looks at
 * their state to know what to save.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { Icon, type IconName } from '@/components/Icon';
import { IconTextCard } from '@/components/IconTextCard';
import { Loaded } from '@/components/Loaded';
import { tellComingSoon } from '@/components/tellComingSoon';
import type { Note } from '@/features/clinicalNotes/shared/useNote';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Reading } from '@/store/useRead';
import type { EncounterData } from '../state/encounterData';
import { CardTextField } from './CardTextField';
import { PatientFacts } from './PatientFacts';

interface PatientCardModalProps {
  /**
   * The caller holds this state. Closing the sheet calls onHide and saves nothing.
   */
  visible: boolean;
  onHide: () => void;
  encounterData: Reading<EncounterData>;
  /**
   * Both notes live with the caller, so typed words don't depend on the fields staying mounted.
   */
  diagnosis: Note;
  prescription: Note;
}

/**
 * Holds keys and not words, which are translated at each render. A key also serves as the React
 * key of its tile, so none may occur twice. Every tile gives the same notice when pressed.
 */
const COMING_SOON: [TranslationKey, IconName][] = [
  ['AppointmentDetails:refer', 'share'],
  ['encounterScr:schedule', 'calendar'],
  ['encounterScr:Requisition', 'testTube'],
];

/** In the call, the doctor reads here who the patient is, and writes the diagnosis and the prescription. */
export function PatientCardModal(props: PatientCardModalProps) {
  const { visible, onHide, encounterData, diagnosis, prescription } = props;
  // The busy state, the disabled state and the saving all go through this list. A further note has
  // to be added here as well as given a field, or the button would pass it over.
  const texts = [diagnosis, prescription];
  // One busy note blocks the button for both. Otherwise a press saves just the notes with changes:
  // if only the diagnosis was edited, the prescription is not sent. The saves start one after the
  // other without waiting, so neither depends on how the other ends.
  const busy = texts.some((text) => text.busy);
  return (
    <Dialog
      sheet
      visible={visible}
      label={t('encounterScr:patientCard')}
      onDismiss={onHide}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <DialogTitle title={t('patientCard:patient')} onClose={onHide} />
      <Loaded read={encounterData}>
        {({ appointmentDetails }) => (
          <>
            <PatientFacts appointment={appointmentDetails} />
            <CardTextField
              title={t('patientCard:diagnosis')}
              placeholder={t('patientCard:writeYourdiagnosis')}
              note={diagnosis}
            />
            <CardTextField
              title={t('patientCard:prescription')}
              placeholder={t('patientCard:writeYourprescription')}
              note={prescription}
            />
            <View style={styles.tiles}>
              {COMING_SOON.map(([text, icon]) => (
                <IconTextCard
                  key={text}
                  center
                  text={t(text)}
                  numberOfLines={2}
                  style={styles.tile}
                  textStyle={styles.tileText}
                  icon={<Icon name={icon} />}
                  onPress={tellComingSoon}
                />
              ))}
            </View>
            <Button
              main
              primary
              text={t('patientCard:saveChanges')}
              loading={busy}
              disabled={busy || !texts.some((text) => text.isUnsaved)}
              onPress={() => texts.forEach((text) => text.isUnsaved && text.save())}
            />
          </>
        )}
      </Loaded>
    </Dialog>
  );
}

/**
 * The tiles share one row, so their padding, their font size and the gap between them belong
 * together: more of one leaves less room for the words.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: COLORS.BODY },
  content: { flexGrow: 1, gap: SIZES.BASE },
  // On a small phone the longest word would not fit between the usual margins.
  tile: { paddingHorizontal: SIZES.BASE / 4 },
  tileText: { fontSize: SIZES.H4 },
  tiles: { flexDirection: 'row', gap: SIZES.BASE / 2 },
});
