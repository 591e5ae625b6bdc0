/*
 * Shows a chat's video in a small box and plays it in one of two ways. On iOS the box is the
 * player itself. Elsewhere it is a black button with a play sign, and a press sets `isPlaying`,
 * which opens the dialog and mounts a player in it. Failures reach the caller through `onError`
 * either way.
 */
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import { VideoPlayer } from '@/platform/videoPlayer';
import type { ChatFile } from '@/records';

/** A video in a chat. An iPhone plays it in place; elsewhere a press opens it over the page. */
export function VideoMessage({ file: { url, name }, onError }: { file: ChatFile; onError: () => void }) {
  // Governs both the dialog and the player within it, so no player exists before the press, and
  // closing the dialog unmounts it.
  const [isPlaying, setIsPlaying] = useState(false);
  const close = () => setIsPlaying(false);
  const label = `${t('chat:video')} ${name}`;

  // Serves only the player in the dialog, and adds a toast. The one on iOS hands its errors
  // straight to `onError`.
  function giveUp() {
    showToast('error', t('Generic:fileNotOpened'));
    onError();
  }

  if (Platform.OS === 'ios') return <VideoPlayer uri={url} onError={onError} style={styles.box} />;
  return (
    <>
      <Touchable role="button" aria-label={label} onPress={() => setIsPlaying(true)} style={styles.box}>
        <Icon name="play" size={SIZES.ICON_LARGE} color={COLORS.WHITE} />
      </Touchable>
      <Dialog
        visible={isPlaying}
        label={label}
        scroll={false}
        onDismiss={close}
        backdropColor={COLORS.BLACK}
        style={styles.window}
        contentStyle={styles.content}
      >
        <IconButton
          name="close"
          size={30}
          color={COLORS.WHITE}
          label={t('notificationsScr:close')}
          onPress={close}
          style={styles.close}
        />
        {isPlaying && <VideoPlayer fullScreen uri={url} onError={giveUp} style={styles.player} />}
      </Dialog>
    </>
  );
}

/**
 * `overflow` cuts the content of the box to its round corners. `minHeight: 0` lets the player
 * shrink to the room that the cross leaves in the window.
 */
const styles = StyleSheet.create({
  box: {
    width: 150,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIZES.CARD_ROUNDED,
    backgroundColor: COLORS.BLACK,
  },
  window: { flex: 1, width: '100%', maxWidth: '100%', backgroundColor: COLORS.TRANSPARENT },
  content: { padding: 0 },
  close: { alignSelf: 'flex-end', marginEnd: SIZES.BASE / 2 },
  player: { flex: 1, width: '100%', minHeight: 0 },
});
