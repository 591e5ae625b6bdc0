/*
 * Edits a note whose text lives outside this component, in `note`, so that several places can show
 * and change it. Each edit is turned into its stored form and written to the note with this
 * editor's id. That id tells the editor's own typing from changes made elsewhere: the first leaves
 * the input alone, the second mounts it again with the new text. Saving and discarding are left to
 * the note.
 */
import { useId, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { RichTextInput, type FormatStates, type RichTextHandle } from '@/platform/richText';
import { useAppSelector } from '@/store/useAppSelector';
import { FormatBar } from '../components/FormatBar';
import { InsertImageUrlModal } from '../components/InsertImageUrlModal';
import { editableHtml, pastedHtml, PICTURE_SIZE, storedHtmlOfEdit } from '../state/recordHtml';
import { RECORD_TITLES } from './recordTitles';
import type { Note } from './useNote';

/** Edits a note in place. It checks no permission: render it only where the doctor may write. */
export function NoteEditor({ note }: { note: Note }) {
  // Signs what is typed here. It is unique to each mounted editor, so two editors of the same note
  // can tell their edits apart.
  const id = useId();
  const surface = useRef<RichTextHandle>(null);
  const [formats, setFormats] = useState<FormatStates>({});
  const [isAskingForPicture, setIsAskingForPicture] = useState(false);
  // The update button waits for a save of any of the four texts, while `note.busy` stands for this
  // note's save alone.
  const isAnySaving = useAppSelector(
    ({ UpdateAppointmentDataReducer: saving }) =>
      saving.diagnosis || saving.doctorNotes || saving.prescription || saving.followUpInstructions,
  );

  // `RichTextInput` reads its text only once. When the note changes elsewhere, as in a
  // call, a new key mounts it afresh.
  const [shown, setShown] = useState({ surface: 0, html: note.html });
  // Setting state during render makes React start this component over before it draws the old
  // text. Say `shown` is surface 0 with "a" and another editor writes "b": `shown` becomes surface
  // 1 with "b", the texts now match, and the next pass stops here. Without the comparison of texts
  // it would loop.
  if (note.typedBy !== id && note.html !== shown.html)
    setShown({ surface: shown.surface + 1, html: note.html });
  function type(typed: string) {
    // Converted before it is kept or written, so that `shown.html` and `note.html` are in the same
    // form and can be compared. The surface number stays as it is; raising it would mount the
    // input again at each keystroke and lose the cursor.
    const html = storedHtmlOfEdit(typed);
    setShown((held) => ({ ...held, html }));
    note.write(html, id);
  }

  // Needs no text, because `type` has already written every edit to the note.
  function save() {
    surface.current?.blur();
    note.save();
  }

  // The input stays mounted behind the dialog, so the ref still points to it when the address
  // arrives.
  function insertPicture(address: string) {
    setIsAskingForPicture(false);
    surface.current?.insertPicture(address, PICTURE_SIZE);
  }

  return (
    <View style={styles.editor}>
      <InsertImageUrlModal
        visible={isAskingForPicture}
        onDone={insertPicture}
        onCancel={() => setIsAskingForPicture(false)}
      />
      <View style={styles.box}>
        <FormatBar
          states={formats}
          onToggle={(format) => surface.current?.toggle(format)}
          onAddPicture={() => setIsAskingForPicture(true)}
        />
        <RichTextInput
          key={shown.surface}
          ref={surface}
          label={t(RECORD_TITLES[note.type])}
          initialHtml={editableHtml(shown.html)}
          onChange={type}
          onFormats={setFormats}
          readPasted={pastedHtml}
        />
      </View>
      <View style={styles.buttons}>
        <Button
          primary
          small
          width="45%"
          text={t('AppointmentDetails:update')}
          loading={note.busy}
          disabled={!note.isUnsaved || isAnySaving}
          onPress={save}
        />
        {note.isUnsaved && (
          <Button
            red
            small
            width="45%"
            text={t('AppointmentDetails:cancel')}
            disabled={note.busy}
            onPress={note.discard}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: SIZES.BASE * 0.75 },
  box: { borderWidth: 1, borderColor: COLORS.BORDER, borderRadius: 5, backgroundColor: COLORS.WHITE },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
