import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { VideoPlayerProps } from './types';

export function NativePlayer({ uri, fullScreen, onError, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  const hasStarted = useRef(false);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError();
    // It is ready again after each pause for loading, and must not overrule the user then.
    if (status !== 'readyToPlay' || !fullScreen || hasStarted.current) return;
    hasStarted.current = true;
    player.play();
  });
  // It loads from its making on, and may have failed before anyone listened.
  const tellEarlyError = useEffectEvent(() => player.status === 'error' && onError());
  useEffect(() => void tellEarlyError(), [player]);
  return (
    <VideoView player={player} nativeControls contentFit={fullScreen ? 'contain' : 'cover'} style={style} />
  );
}
