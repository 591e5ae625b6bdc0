import { memo } from 'react';
import { StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Block } from '@/components/Block';
import { useAppSelector } from '@/store/useAppSelector';

/** The strip behind the system's status bar, in the colour that the screen on show asked for. */
export const AppStatusBar = memo(function AppStatusBar() {
  const { statusBarColor, barStyle } = useAppSelector((state) => state.statusBarReducer);
  return (
    <Block height={useSafeAreaInsets().top} backgroundColor={statusBarColor}>
      <StatusBar translucent animated backgroundColor={statusBarColor} barStyle={barStyle} />
    </Block>
  );
});
