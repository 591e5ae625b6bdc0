import { createContext } from 'react';
import type { CallEngine } from '@/platform/videoCall';
import type { KitAction, RtcProps, RtcUser, VideoCallKitProps } from './types';

/** The engine, once it has started, and the function through which the call is changed. */
export const RtcContext = createContext<{ RtcEngine?: CallEngine; dispatch?: (action: KitAction) => void }>(
  {},
);
export const { Provider: RtcProvider, Consumer: RtcConsumer } = RtcContext;

/** Whether this side is in the channel. Until then we don't know who else is. */
export const ConnectedContext = createContext(false);

export const PropsContext = createContext<
  Partial<VideoCallKitProps> & { rtcProps: RtcProps; showVideo?: boolean }
>({ rtcProps: { appId: '', channel: '' }, showVideo: true });
export const { Provider: PropsProvider, Consumer: PropsConsumer } = PropsContext;

export const MaxUidContext = createContext<RtcUser[]>([]);
export const { Provider: MaxUidProvider, Consumer: MaxUidConsumer } = MaxUidContext;

export const MinUidContext = createContext<RtcUser[]>([]);
export const { Provider: MinUidProvider, Consumer: MinUidConsumer } = MinUidContext;

export const LocalContext = createContext<Partial<RtcUser>>({});
export const { Provider: LocalProvider, Consumer: LocalConsumer } = LocalContext;
