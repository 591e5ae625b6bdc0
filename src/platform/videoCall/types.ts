import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What to give up first when the connection is weak. The values are the engine's own. */
export const StreamFallbackOptions = { Disabled: 0, VideoStreamLow: 1, AudioOnly: 2 } as const;
export type StreamFallbackOption = (typeof StreamFallbackOptions)[keyof typeof StreamFallbackOptions];

/** How a picture fills its surface; `Hidden` cuts off what does not fit. The values are the engine's own. */
export const VideoRenderMode = { Hidden: 1, Fit: 2, Adaptive: 3 } as const;
export type RenderMode = (typeof VideoRenderMode)[keyof typeof VideoRenderMode];

export type CallUid = 'local' | number;

interface VideoSurfaceProps {
  uid: CallUid;
  renderMode: RenderMode;
  /** Drawn above the other videos. */
  isOnTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface CallEvents {
  /** Whether this phone is in the channel now. While it is not, it cannot know who else is. */
  connected: [isConnected: boolean];
  userJoined: [uid: number];
  userOffline: [uid: number];
  leftChannel: [];
  /** The channel does not let this phone in, or has put it out. The engine does not try again. */
  refused: [why?: 'joinedElsewhere'];
  error: [code: number | string];
  activeSpeaker: [uid: number];
  tokenWillExpire: [];
}

/** One call. A connection that drops comes back by itself, and what is muted stays so. */
export interface CallEngine {
  VideoSurface: ComponentType<VideoSurfaceProps>;
  /** An event has only one handler: setting another replaces it. */
  on<Name extends keyof CallEvents>(name: Name, handler: (...args: CallEvents[Name]) => void): void;
  enableVideo(): void;
  /** Has `activeSpeaker` report who speaks loudest. */
  enableVolumeIndication(intervalMs: number, smoothing: number, detectsOwnVoice: boolean): void;
  setChannelProfile(profile: 'communication' | 'liveBroadcasting'): void;
  setClientRole(role: 'broadcaster' | 'audience'): void;
  muteLocalVideo(muted: boolean): void;
  muteLocalAudio(muted: boolean): void;
  muteRemoteVideo(uid: number, muted: boolean): void;
  muteRemoteAudio(uid: number, muted: boolean): void;
  switchCamera(): void;
  enableDualStream(enabled: boolean): void;
  /** What is given up first when the connection is weak. */
  setFallback(option: StreamFallbackOption): void;
  renewToken(token: string): void;
  /** With uid 0 the engine chooses one. Who else is there arrives as `userJoined`. */
  join(token: string | undefined, channel: string, uid: number): void;
  /** Resolves once the channel can be joined again. */
  leave(): Promise<void>;
  /** Leaves the channel too, and releases camera and microphone. The engine must not be used afterwards. */
  destroy(): void;
}

export interface VideoCalls {
  createEngine(appId: string): Promise<CallEngine>;
}
