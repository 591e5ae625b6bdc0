/*
 * Lays out the controls at the bottom of the call, by role. The audience can only end the call,
 * while others get the full bar and, above it, a row for the patient card. The buttons act through
 * the contexts, apart from onToggleVideo, which is passed on to the camera button.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import { PropsContext } from '../contexts';
import { role } from '../enumerations';
import { kitStyles } from '../kitStyles';
import type { VideoCallKitProps } from '../types';
import { EndCallButton } from './EndCallButton';
import { LocalCameraToggle } from './LocalCameraToggle';
import { LocalMicToggle } from './LocalMicToggle';
import { SwitchCameraButton } from './SwitchCameraButton';

/**
 * showButton affects only the patient card row. The bar itself depends on showBottomButtons.
 */
type LocalControlBarProps = Pick<
  VideoCallKitProps,
  'encounterData' | 'renderMessageButton' | 'showBottomButtons' | 'patientCard'
> & { showButton: boolean; onToggleVideo: () => void };

export function LocalControlBar({
  encounterData,
  showButton,
  renderMessageButton,
  showBottomButtons,
  patientCard,
  onToggleVideo,
}: LocalControlBarProps) {
  const { rtcProps, styleProps } = useContext(PropsContext);
  const row = [kitStyles.localRow, styleProps?.localBtnContainer];
  // Comes before the other conditions, so a listener can end the call whatever the two flags say.
  if (rtcProps.role === role.Audience)
    return (
      <View style={row}>
        <EndCallButton />
      </View>
    );

  return (
    <>
      {showButton && showBottomButtons && (
        <View style={[kitStyles.patientCardRow, styleProps?.maxViewRemoteBtnContainer]}>
          {encounterData?.userRole === 'ROLE_DOCTOR' && patientCard?.()}
        </View>
      )}
      {/* The bar is hidden, not removed, so that a press on the camera button still takes effect after
          its delay. */}
      <View style={[row, !showBottomButtons && kitStyles.hidden]}>
        <LocalMicToggle />
        <LocalCameraToggle onToggleVideo={onToggleVideo} />
        <EndCallButton />
        <SwitchCameraButton />
        {renderMessageButton?.()}
      </View>
    </>
  );
}
