/*
 * Edits one of an appointment's texts as rich text and saves it. Typing goes into the draft from
 * `useDraft`, which compares it with the stored text and so decides whether there is anything to
 * save or cancel. The format bar and the picture dialog act on the input through the `surface`
 * ref, and the input reports its active formats back. A save sends the draft through the update
 * that belongs to `type`, and the host hears of both unsaved changes and finished saves.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { RichTextInput, type FormatStates, type RichTextHandle } from '@/platform/richText';
import type { AppointmentId } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { FormatBar } from '../components/FormatBar';
import { InsertImageUrlModal } from '../components/InsertImageUrlModal';
import { useDraft } from '../hooks/useDraft';
import { textUpdates, type RecordEditorType } from '../state/textRecords';
import { PICTURE_SIZE } from './recordHtml';
import { RECORD_TITLES } from './recordTitles';

interface AppointmentRecordEditorProps {
  type: RecordEditorType;
  /** The stored text: where the editor starts, and what a change is told against. */
  intialHtml: string;
  /**
   * Together with `type` it forms the key of the editor, so a change of either starts a fresh
   * draft and drops what was typed in the old one.
   */
  appointmentId: AppointmentId;
  /** Gets the text that was sent, once it is saved. */
  onSaved?: (html: string) => void;
  /**
   * Called once when the editor appears and then whenever the answer changes, not at each
   * keystroke.
   */
  onUnsavedChange?: (isUnsaved: boolean) => void;
}

/** Edits one text of an appointment in place. Whether the doctor may is for its host to say. */
export const AppointmentRecordEditor = (props: AppointmentRecordEditorProps) => (
  <Editor key={`${props.appointmentId} ${props.type}`} {...props} />
);

function Editor({ type, intialHtml, appointmentId, onSaved, onUnsavedChange }: AppointmentRecordEditorProps) {
  // `opening` is what the input starts from, and its `count` is the input's key. A new count
  // mounts the input again with `opening.html`; other changes to the draft leave the input and its
  // cursor alone.
  const draft = useDraft(intialHtml);
  const surface = useRef<RichTextHandle>(null);
  const [formats, setFormats] = useState<FormatStates>({});
  const [isAskingForPicture, setIsAskingForPicture] = useState(false);

  // The update is chosen by `type`, which cannot change during the life of this component because
  // it is part of the key.
  const { send, busy } = useWrite(textUpdates[type], {
    successText: t('AppointmentDetails:dataUpdateSuccess'),
    errorText: () => t('OnboardingWizard:somethingWentWrong'),
    // Passes on the text from the request, not the draft: the input is not locked during a save,
    // so the draft may have moved on by then.
    onSuccess: (_, [{ updatedData }]) => onSaved?.(updatedData),
  });
  // True while any of the four texts is being saved, here or in another editor. It blocks the
  // update button, whereas `busy` covers just this editor's own save and drives the spinner and
  // the cancel button.
  const isAnySaving = useAppSelector(
    ({ UpdateAppointmentDataReducer: saving }) =>
      saving.diagnosis || saving.doctorNotes || saving.prescription || saving.followUpInstructions,
  );

  // An effect event calls the newest `onUnsavedChange` without making it a dependency. A host that
  // passes a new function on each render therefore does not set off the effect again.
  const tellHost = useEffectEvent((isUnsaved: boolean) => onUnsavedChange?.(isUnsaved));
  useEffect(() => tellHost(draft.isUnsaved), [draft.isUnsaved]);

  // The draft is marked before the request goes out, and the text sent is the one from the render
  // in which the button was pressed.
  function save() {
    surface.current?.blur();
    draft.markSent();
    send({ appointmentId, updatedData: draft.html });
  }

  // Closes the dialog first, then inserts at the fixed size. The ref is empty if the input is not
  // mounted, and then nothing is inserted.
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
          key={draft.opening.count}
          ref={surface}
          label={t(RECORD_TITLES[type])}
          initialHtml={draft.opening.html}
          onChange={draft.change}
          onFormats={setFormats}
        />
      </View>
      <View style={styles.buttons}>
        <Button
          primary
          small
          width="45%"
          text={t('AppointmentDetails:update')}
          loading={busy}
          disabled={!draft.isUnsaved || isAnySaving}
          onPress={save}
        />
        {draft.isUnsaved && (
          <Button
            red
            small
            width="45%"
            text={t('AppointmentDetails:cancel')}
            disabled={busy}
            onPress={draft.discard}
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
