import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { FullScreenContext } from './FullScreenContext';

/** Hides the tab bar and its centre icon while the screen shows, however deep its stack lies. */
export function useFullScreen() {
  const count = useContext(FullScreenContext);

  useFocusEffect(
    useCallback(() => {
      count(1);
      return () => count(-1);
    }, [count]),
  );
}
