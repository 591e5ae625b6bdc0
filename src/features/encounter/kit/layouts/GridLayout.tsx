/*
 * Shows all users at equal size, in rows that gridOf chooses from their number and the shape of
 * the area.
 */
import { useContext, useState } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { MaxUidContext, MinUidContext, PropsContext } from '../contexts';
import { role } from '../enumerations';
import { kitStyles } from '../kitStyles';
import { FullVideoView } from './FullVideoView';
import { gridOf } from './gridOf';

export function GridLayout() {
  const { rtcProps, styleProps } = useContext(PropsContext);
  // The user of the large picture comes first, then those of the strip, so a swap also changes
  // places here.
  const everybody = [...useContext(MaxUidContext), ...useContext(MinUidContext)];
  const window = useWindowDimensions();
  // Unknown until the first layout, and the window's size stands in until then.
  const [area, setArea] = useState<{ width: number; height: number }>();
  // A listener sends no picture, so his own cell is left out.
  const users = everybody.filter(({ uid }) => uid !== 'local' || rtcProps.role !== role.Audience);

  return (
    <View style={kitStyles.fill} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {gridOf(users, area ?? window).map((row) => (
        <View key={row[0]?.uid} style={kitStyles.gridRow}>
          {row.map((user) => (
            <View key={user.uid} style={[kitStyles.gridCell, styleProps?.gridVideoView]}>
              <FullVideoView user={user} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}
