import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CallUid, RenderMode, StreamFallbackOption } from '@/platform/videoCall';
import type { IconName } from './callKitIcons';
import type { layout, mode, role } from './enumerations';

type OneOf<Enumeration> = Enumeration[keyof Enumeration];
type Style = StyleProp<ViewStyle>;

/** By default the layout is pinned, the mode is communication, and camera and microphone are on. */
export interface RtcProps {
  appId: string;
  channel: string;
  token?: string;
  /** Without a `uid`, or with 0, the engine chooses one. */
  uid?: number;
  /** A service that gives the tokens, in place of `token`. */
  tokenUrl?: string;
  layout?: OneOf<typeof layout>;
  role?: OneOf<typeof role>;
  mode?: OneOf<typeof mode>;
  /** Brings the loudest speaker into the main view. */
  activeSpeaker?: boolean;
  enableVideo?: boolean;
  enableAudio?: boolean;
  dualStreamMode?: StreamFallbackOption;
}

export interface RtcStyleProps {
  UIKitContainer?: Style;
  localBtnContainer?: Style;
  maxViewRemoteBtnContainer?: Style;
  localBtnStyles?: Partial<Record<'endCall' | 'muteLocalAudio' | 'muteLocalVideo' | 'switchCamera', Style>>;
  BtnTemplateStyles?: Style;
  /** Colours the icons. */
  theme?: string;
  iconSize?: number;
  customIcon?: Partial<Record<IconName, string>>;
  gridVideoView?: Style;
  maxViewStyles?: Style;
  minViewStyles?: Style;
  minViewContainer?: Style;
  overlayContainer?: Style;
  videoMode?: { max?: RenderMode; min?: RenderMode };
  remoteBtnStyles?: Partial<
    Record<'muteRemoteAudio' | 'muteRemoteVideo' | 'remoteSwap' | 'minCloseBtnStyles', Style>
  >;
  remoteBtnContainer?: Style;
}

/** One participant. For the local user the flags say what is sent, for others what is played here. */
export interface RtcUser {
  uid: CallUid;
  audio: boolean;
  video: boolean;
}

interface KitActionValues {
  UserJoined: [uid: number];
  UserOffline: [uid: number];
  SwapVideo: [user: RtcUser];
  ActiveSpeaker: [uid: number];
  /** `audio` and `video` say whether the user was heard or seen before the press. */
  UserMuteRemoteAudio: [user: RtcUser, audio: boolean];
  UserMuteRemoteVideo: [user: RtcUser, video: boolean];
  LocalMuteAudio: [muted: boolean];
  LocalMuteVideo: [muted: boolean];
  SwitchCamera: [];
  LeaveChannel: [];
  TokenPrivilegeWillExpire: [];
  EndCall: [];
}

export type KitAction = {
  [Type in keyof KitActionValues]: { type: Type; value: KitActionValues[Type] };
}[keyof KitActionValues];

/** Each is called for the action of the same name. */
export type RtcCallbacks = {
  [Type in keyof KitActionValues]?: (...value: KitActionValues[Type]) => void;
} & {
  /** There is no call: the engine did not start, and the kit stays empty, or the channel refused it. */
  EngineFailed?: (why?: 'joinedElsewhere') => void;
};

export interface VideoCallKitProps {
  rtcProps: RtcProps;
  styleProps?: RtcStyleProps;
  callbacks?: RtcCallbacks;
  encounterData?: { userRole?: string | null };
  renderMessageButton?: () => ReactNode;
  patientCard?: () => ReactNode;
  showBottomButtons: boolean;
  /** Lies over the pictures, and is read out before them. */
  children?: ReactNode;
}
