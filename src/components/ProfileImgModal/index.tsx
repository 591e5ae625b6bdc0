/*
 * Lets the user take or choose a picture, look at it and hand it over. The `picture` state alone
 * decides the step: while it is undefined the dialog offers gallery and camera, and once set it
 * shows the preview with "Retry" and "Upload". The dialog neither uploads nor hides itself; both
 * are left to the callbacks.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ImageSource } from '@/platform/imagePicker/types';
import { Button } from '../Button';
import { Dialog } from '../Dialog';
import { IconButton } from '../IconButton';
import { choosePicture, type Picture } from './choosePicture';

export interface ProfileImgModalProps {
  visible?: boolean;
  /**
   * Called by the close button and when `Dialog` is dismissed, but not after "Upload".
   */
  onHide: () => void;
  /** The caller closes the modal and uploads the file. */
  handleUploadImage: (file: File, path: string) => void;
  /** If the picture shows a document and not a face: its name. Such a picture is not cropped to a square. */
  document?: string;
  ignoreBackKey?: boolean;
}

const button = (label: TranslationKey, onPress: () => void) => (
  <Button primary width={138} text={t(label)} onPress={onPress} />
);

/** Mount it only while it shows, so that each opening starts with the choice between gallery and camera. */
export function ProfileImgModal(props: ProfileImgModalProps) {
  // Inside this component `document` is the prop and hides the browser's global of that name.
  const { visible, onHide, handleUploadImage, document, ignoreBackKey } = props;
  const label = document ?? t('Generic:profilePicture');
  const [picture, setPicture] = useState<Picture>();

  async function choose(source: ImageSource) {
    // The flag lifts the square crop: a document's name gives true, and no name gives false.
    const chosen = await choosePicture(source, !!document);
    // Nothing comes back if the user left or the picture was unusable. Any toast has been shown by
    // then, so the two source buttons just stay.
    if (chosen) setPicture(chosen);
  }

  // `ignoreBackdrop` is set because a stray touch beside the dialog would otherwise lose the
  // chosen picture. "Retry" only clears the state, which brings the source buttons back without
  // opening a picker.
  return (
    <Dialog
      visible={visible}
      onDismiss={onHide}
      ignoreBackdrop
      ignoreBackKey={ignoreBackKey}
      label={label}
      rise={SIZES.BASE * 8}
      style={styles.card}
      contentStyle={styles.content}
    >
      <IconButton
        name="close"
        size={20}
        color={COLORS.TEXT_PRIMARY}
        label={t('notificationsScr:close')}
        onPress={onHide}
        style={styles.close}
      />
      {picture ? (
        <>
          <Image
            accessible
            role="img"
            aria-label={label}
            source={{ uri: picture.path }}
            resizeMode="contain"
            style={[styles.preview, !document && styles.round]}
          />
          {button('settingsScreen:retry', () => setPicture(undefined))}
          {button('settingsScreen:upload', () => handleUploadImage(picture.file, picture.path))}
        </>
      ) : (
        <>
          {button('settingsScreen:gallery', () => void choose('gallery'))}
          {button('settingsScreen:camera', () => void choose('camera'))}
        </>
      )}
    </Dialog>
  );
}

/**
 * The radius of 62 is half of the 124 side, so a face is previewed as a circle; a document keeps
 * its corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 20 },
  content: { alignItems: 'center', gap: 10, paddingVertical: SIZES.BASE * 2 },
  close: { position: 'absolute', top: SIZES.BASE / 4, end: SIZES.BASE / 4 },
  preview: { width: 124, height: 124, marginBottom: SIZES.BASE / 2 },
  round: { borderRadius: 62 },
});
