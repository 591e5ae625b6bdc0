/*
 * Changes to the device's other camera by dispatching SwitchCamera. The engine isn't called here,
 * and without a dispatch a press does nothing.
 */
import { useContext } from 'react';
import { t } from '@/foundation/i18n';
import { PropsContext, RtcContext } from '../contexts';
import { kitStyles } from '../kitStyles';
import { KitButton } from './KitButton';

export function SwitchCameraButton() {
  const { dispatch } = useContext(RtcContext);
  const { styleProps } = useContext(PropsContext);
  return (
    <KitButton
      name="switchCamera"
      label={t('videoCall:switchCamera')}
      style={[kitStyles.localButton, styleProps?.localBtnStyles?.switchCamera]}
      onPress={() => dispatch?.({ type: 'SwitchCamera', value: [] })}
    />
  );
}
