export { VideoCallKit } from './VideoCallKit';
export { ConnectedContext, MaxUidContext, MinUidContext } from './contexts';
export type { RtcCallbacks, RtcProps, RtcStyleProps, VideoCallKitProps } from './types';
export { StreamFallbackOptions } from '@/platform/videoCall';
