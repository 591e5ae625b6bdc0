/*
 * Switches the own camera in two steps: a press calls onToggleVideo straight away and starts a
 * timer, which later dispatches LocalMuteVideo.
 */
import { useContext, useEffect, useRef } from 'react';
import { t } from '@/foundation/i18n';
import { LocalContext, PropsContext, RtcContext } from '../contexts';
import { kitStyles } from '../kitStyles';
import { KitButton } from './KitButton';

const DELAY_MS = 600;

/** Hides or shows the small pictures at once, and switches the camera a moment later. */
export function LocalCameraToggle({ onToggleVideo }: { onToggleVideo: () => void }) {
  const { dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  const { video = false } = useContext(LocalContext);

  // A timer must use the values of the moment it fires, not those of the press. With presses at 0
  // and 300 ms, the one firing at 900 ms sees what the one at 600 ms has changed.
  const latest = useRef({ dispatch, video });
  useEffect(() => {
    latest.current = { dispatch, video };
  });
  // Several presses can be waiting at once, so each timer is kept until it fires or the button is
  // unmounted.
  const delays = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const pending = delays.current;
    return () => pending.forEach(clearTimeout);
  }, []);

  function press() {
    onToggleVideo();
    const delay = setTimeout(() => {
      delays.current.delete(delay);
      latest.current.dispatch?.({ type: 'LocalMuteVideo', value: [latest.current.video] });
    }, DELAY_MS);
    delays.current.add(delay);
  }

  return (
    <KitButton
      name={video ? 'videocam' : 'videocamOff'}
      label={t(video ? 'videoCall:cameraOff' : 'videoCall:cameraOn')}
      style={[kitStyles.localButton, styleProps?.localBtnStyles?.muteLocalVideo]}
      onPress={press}
    />
  );
}
