/*
 * Asks for a user's thumbnail to become the large picture, by dispatching SwapVideo.
 */
import { useContext } from 'react';
import { t } from '@/foundation/i18n';
import { PropsContext, RtcContext } from '../contexts';
import { kitStyles, separator } from '../kitStyles';
import type { RtcUser } from '../types';
import { KitButton } from './KitButton';

export function RemoteSwapButton({ user }: { user: RtcUser }) {
  const { dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  // The own picture has no other buttons beside this one, so it gets neither the rounded end nor
  // the dividing line.
  return (
    <KitButton
      name="remoteSwap"
      label={t('videoCall:enlarge')}
      style={[
        user.uid !== 'local' && [kitStyles.endOfBar, separator(styleProps?.theme)],
        styleProps?.remoteBtnStyles?.remoteSwap,
      ]}
      onPress={() => dispatch?.({ type: 'SwapVideo', value: [user] })}
    />
  );
}
