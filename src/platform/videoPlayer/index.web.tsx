import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

/** We use the browser's own player: here a broken file fails at once, which the phones' package can miss. */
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
