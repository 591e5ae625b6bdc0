import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useRef, type ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface VideoPlayerProps {
  uri: string;
  /** Starts at once and shows whole. Otherwise it waits, and fills its box. */
  fullScreen?: boolean;
  onError: () => void;
  style: StyleProp<ViewStyle>;
}

/** The only file that loads the player. */
export function VideoPlayer({ uri, fullScreen, onError, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri);
  const hasStarted = useRef(false);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError();
    // It is ready again after each pause for loading, and must not overrule the user then.
    if (status !== 'readyToPlay' || !fullScreen || hasStarted.current) return;
    hasStarted.current = true;
    player.play();
  });
  return (
    <VideoView
      // The browser's types of the package disagree with each other.
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls
      contentFit={fullScreen ? 'contain' : 'cover'}
      style={style}
    />
  );
}
