export { VideoCallKit } from './VideoCallKit';
export { ConnectedContext, MaxUidContext, MinUidContext } from './contexts';
export { layout, mode, role } from './enumerations';
export type { RtcCallbacks, RtcProps, RtcStyleProps, VideoCallKitProps } from './types';
export { StreamFallbackOptions, VideoRenderMode } from '@/platform/videoCall';
