/*
 * Chooses who is shown large and who small: the first user of MaxUidContext fills the area, and
 * those of MinUidContext scroll sideways above.
 */
import { useContext } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { MaxUidContext, MinUidContext, PropsContext } from '../contexts';
import { role } from '../enumerations';
import { kitStyles } from '../kitStyles';
import { FullVideoView } from './FullVideoView';
import { ThumbnailVideoView } from './ThumbnailVideoView';

/** One person over the whole area, the others in a strip above. */
export function PinnedLayout({ showVideo }: { showVideo: boolean }) {
  const { rtcProps, styleProps } = useContext(PropsContext);
  // Undefined while the list is empty, and then no large picture is drawn.
  const [main] = useContext(MaxUidContext);
  // A listener has no picture of his own to show in the strip.
  const others = useContext(MinUidContext).filter(
    ({ uid }) => uid !== 'local' || rtcProps.role !== role.Audience,
  );
  // The strip is positioned absolutely, so it is given the window's width explicitly.
  const { width } = useWindowDimensions();

  return (
    <>
      {main && <FullVideoView key={main.uid} user={main} />}
      {showVideo && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={[kitStyles.strip, { width }, styleProps?.minViewContainer]}
        >
          {others.map((user) => (
            <ThumbnailVideoView key={user.uid} user={user} showOverlay />
          ))}
        </ScrollView>
      )}
    </>
  );
}
