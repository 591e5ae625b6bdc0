/*
 * Draws a chat file by its kind: a video in its player, a picture as a thumbnail, and the rest as
 * an icon with a name. Pictures and named files open through `openFile` when pressed, while a
 * video is handed over to `VideoMessage` whole.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { openFile } from '@/components/FileList/openFile';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ChatFile } from '@/records';
import { kindOf } from '../state/kindOf';
import { VideoMessage } from './VideoMessage';

/**
 * An empty name falls back to a general word for a file, so the row is never blank.
 */
export function FileName({ name, ink }: { name: string; ink: string }) {
  return (
    <View style={styles.file}>
      <Icon name="file" color={ink} />
      <Text h4 left color={ink} numberOfLines={2} style={styles.name}>
        {name || t('chat:file')}
      </Text>
    </View>
  );
}

/** A picture or a video that cannot be shown is offered as any other file. */
export function Attachment({ file, ink }: { file: ChatFile; ink: string }) {
  // One flag serves both kinds and is not reset while the component is mounted. A video that fails
  // sets it, skips the player on the next render and, not being an image, ends up as a pressable
  // file name.
  const [isBroken, setIsBroken] = useState(false);
  const kind = kindOf(file);
  if (kind === 'video' && !isBroken) return <VideoMessage file={file} onError={() => setIsBroken(true)} />;
  return (
    <Touchable
      role="button"
      aria-label={`${t('Generic:viewFile')} ${file.name || t('chat:file')}`}
      onPress={() => openFile(file)}
    >
      {kind === 'image' && !isBroken ? (
        <Image
          aria-hidden
          source={{ uri: file.url }}
          onError={() => setIsBroken(true)}
          style={styles.picture}
        />
      ) : (
        <FileName name={file.name} ink={ink} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 2, minHeight: SIZES.TOUCH_TARGET },
  name: { flexShrink: 1 },
  picture: { width: 160, height: 160, borderRadius: SIZES.CARD_ROUNDED, backgroundColor: COLORS.GREY_LIGHT },
});
