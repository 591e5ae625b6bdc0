import { useState } from 'react';
import { View } from 'react-native';
import { useScreenAwake } from '@/platform/keepAwake';
import { PropsProvider } from './contexts';
import { LocalControlBar } from './controls/LocalControlBar';
import { layout } from './enumerations';
import { kitStyles } from './kitStyles';
import { GridLayout } from './layouts/GridLayout';
import { PinnedLayout } from './layouts/PinnedLayout';
import { LocalUserProvider } from './LocalUserProvider';
import { RtcEngineProvider } from './RtcEngineProvider';
import type { VideoCallKitProps } from './types';

/** One video call. It is joined when this component appears, and left when the component goes. */
export function VideoCallKit(props: VideoCallKitProps) {
  const { rtcProps, styleProps, encounterData, renderMessageButton, patientCard, showBottomButtons } = props;
  // The button that switches the camera off also hides the small pictures. So they start hidden when it is off.
  const [showVideo, setShowVideo] = useState(rtcProps.enableVideo !== false);
  const isGrid = rtcProps.layout === layout.grid;
  // A dark screen would also silence the call on Android.
  useScreenAwake();

  return (
    <PropsProvider value={props}>
      <View style={[kitStyles.container, styleProps?.UIKitContainer]}>
        <RtcEngineProvider key={rtcProps.appId}>
          {props.children}
          {isGrid ? <GridLayout /> : <PinnedLayout showVideo={showVideo} />}
          <LocalUserProvider>
            <LocalControlBar
              encounterData={encounterData}
              showButton={!isGrid}
              renderMessageButton={renderMessageButton}
              showBottomButtons={showBottomButtons}
              patientCard={patientCard}
              onToggleVideo={() => setShowVideo((shown) => !shown)}
            />
          </LocalUserProvider>
        </RtcEngineProvider>
      </View>
    </PropsProvider>
  );
}
