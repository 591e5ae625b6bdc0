import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Closes this page and never another: while something else is in view, it waits. */
export function useLeave() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [delayMs, setDelayMs] = useState<number>();

  useEffect(() => {
    if (delayMs === undefined || !isFocused) return;
    const timer = setTimeout(navigation.goBack, delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, isFocused, navigation]);

  return { isLeaving: delayMs !== undefined, leave: () => setDelayMs(0), leaveAfter: setDelayMs };
}
