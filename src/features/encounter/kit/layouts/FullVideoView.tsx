/*
 * Shows one user's picture over all the space its parent gives, both as the large picture and as a
 * grid cell.
 */
import { useContext } from 'react';
import { VideoRenderMode } from '@/platform/videoCall';
import { PropsContext, RtcContext } from '../contexts';
import { kitStyles } from '../kitStyles';
import type { RtcUser } from '../types';

export function FullVideoView({ user }: { user: RtcUser }) {
  const { styleProps } = useContext(PropsContext);
  const { RtcEngine } = useContext(RtcContext);
  // The surface component comes from the engine, so there is nothing to draw before it has
  // started.
  if (!RtcEngine) return null;
  return (
    <RtcEngine.VideoSurface
      uid={user.uid}
      renderMode={styleProps?.videoMode?.max ?? VideoRenderMode.Hidden}
      style={[kitStyles.full, styleProps?.maxViewStyles]}
    />
  );
}
