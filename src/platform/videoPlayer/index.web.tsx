import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

/** The browser's own player: the phones' package can miss that a file is broken, which comes at once here. */
export const VideoPlayer = ({ uri, fullScreen, onError, style }: VideoPlayerProps) => (
  <View style={style}>
    <video
      src={uri}
      controls
      playsInline
      autoPlay={fullScreen}
      onError={onError}
      style={{ width: '100%', height: '100%', objectFit: fullScreen ? 'contain' : 'cover' }}
    />
  </View>
);
