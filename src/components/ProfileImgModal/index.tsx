import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ImageSource } from '@/platform/imagePicker/types';
import { Button } from '../Button';
import { Dialog } from '../Dialog';
import { IconButton } from '../IconButton';
import { choosePicture, type Picture } from './choosePicture';

interface ProfileImgModalProps {
  visible?: boolean;
  onHide: () => void;
  /** The caller closes the modal and uploads the file. */
  handleUploadImage: (file: File) => void;
}

const button = (label: TranslationKey, onPress: () => void) => (
  <Button primary width={138} text={t(label)} onPress={onPress} />
);

/** Mount it only while it shows, so that each opening starts with the choice between gallery and camera. */
export function ProfileImgModal({ visible, onHide, handleUploadImage }: ProfileImgModalProps) {
  const [picture, setPicture] = useState<Picture>();

  async function choose(source: ImageSource) {
    const chosen = await choosePicture(source);
    if (chosen) setPicture(chosen);
  }

  return (
    <Dialog
      visible={visible}
      onDismiss={onHide}
      ignoreBackdrop
      label={t('Generic:profilePicture')}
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
            aria-label={t('Generic:profilePicture')}
            source={{ uri: picture.path }}
            style={styles.preview}
          />
          {button('settingsScreen:retry', () => setPicture(undefined))}
          {button('settingsScreen:upload', () => handleUploadImage(picture.file))}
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

const styles = StyleSheet.create({
  card: { borderRadius: 20 },
  content: { alignItems: 'center', gap: 10, paddingVertical: SIZES.BASE * 2 },
  close: { position: 'absolute', top: SIZES.BASE / 4, end: SIZES.BASE / 4 },
  preview: { width: 124, height: 124, borderRadius: 62, marginBottom: SIZES.BASE / 2 },
});
