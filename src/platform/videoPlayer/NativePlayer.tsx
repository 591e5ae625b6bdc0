import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { VideoPlayerProps } from './types';

export function NativePlayer({ uri, fullScreen, onError, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  const hasStarted = useRef(false);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError();
    // The player says this again after each wait for more data. By then the user may have paused it.
    if (status !== 'readyToPlay' || !fullScreen || hasStarted.current) return;
    hasStarted.current = true;
    player.play();
  });
  // The player loads as soon as it is made, so it may have failed before we listened.
  const tellEarlyError = useEffectEvent(() => player.status === 'error' && onError());
  useEffect(() => void tellEarlyError(), [player]);
  return (
    <VideoView player={player} nativeControls contentFit={fullScreen ? 'contain' : 'cover'} style={style} />
  );
}
