/*
 * Shows one user's small picture, and over it, after a press, the controls for that user. Whether
 * they are open is kept here, so each thumbnail opens and closes by itself, and starts closed
 * again after it has left the strip.
 */
import { useContext, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { VideoRenderMode } from '@/platform/videoCall';
import { PropsContext, RtcContext } from '../contexts';
import { KitButton } from '../controls/KitButton';
import { RemoteControlRow } from '../controls/RemoteControlRow';
import { kitStyles } from '../kitStyles';
import type { RtcUser } from '../types';

interface ThumbnailVideoViewProps {
  user: RtcUser;
  /** Whether a press opens the controls of this user. */
  showOverlay: boolean;
}

export function ThumbnailVideoView({ user, showOverlay }: ThumbnailVideoViewProps) {
  const { styleProps } = useContext(PropsContext);
  const { RtcEngine } = useContext(RtcContext);
  const [isOpen, setIsOpen] = useState(false);
  // Picture, edge and overlay share this style, so they keep the same size when the caller changes
  // minViewStyles.
  const surface = [kitStyles.thumbnail, styleProps?.minViewStyles];
  // Stands after the hooks, which must run in the same order on every render, with or without an
  // engine.
  if (!RtcEngine) return null;

  // The overlay lies beside the Touchable, not inside it, so a press on its close button can't
  // also count as a press on the picture.
  return (
    <View style={kitStyles.thumbnailFrame}>
      <Touchable
        role="button"
        aria-label={t(user.uid === 'local' ? 'videoCall:ownPicture' : 'videoCall:otherPicture')}
        disabled={!showOverlay}
        onPress={() => setIsOpen(true)}
      >
        <RtcEngine.VideoSurface
          uid={user.uid}
          renderMode={styleProps?.videoMode?.min ?? VideoRenderMode.Hidden}
          isOnTop
          style={surface}
        />
        <View style={[surface, kitStyles.edge]} />
      </Touchable>
      {showOverlay && isOpen && (
        <View style={[surface, kitStyles.overlay, styleProps?.overlayContainer]}>
          <RemoteControlRow user={user} showRemoteSwap />
          <KitButton
            name="close"
            label={t('notificationsScr:close')}
            onPress={() => setIsOpen(false)}
            style={[kitStyles.overlayClose, styleProps?.remoteBtnStyles?.minCloseBtnStyles]}
          />
        </View>
      )}
    </View>
  );
}
