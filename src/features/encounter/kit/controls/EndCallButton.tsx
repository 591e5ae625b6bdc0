/*
 * Draws the round button that ends the call. A press only dispatches EndCall, and does nothing
 * while the context has no dispatch.
 */
import { useContext } from 'react';
import { t } from '@/foundation/i18n';
import { PropsContext, RtcContext } from '../contexts';
import { kitStyles } from '../kitStyles';
import { KitButton } from './KitButton';

export function EndCallButton() {
  const { dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  return (
    <KitButton
      name="callEnd"
      label={t('AppointmentsScreen:endCall')}
      style={[kitStyles.endCall, styleProps?.localBtnStyles?.endCall]}
      onPress={() => dispatch?.({ type: 'EndCall', value: [] })}
    />
  );
}
