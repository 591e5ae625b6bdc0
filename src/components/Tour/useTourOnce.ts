import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { useTour } from './TourContext';

/** The page needs this time to settle, so that the steps are measured where they stay. */
export const TOUR_DELAY_MS = 500;

/** Starts a screen's tour the first time that the screen shows on this device. */
export function useTourOnce(key: `${string}Overlay`, delayMs = TOUR_DELAY_MS) {
  const { start } = useTour();
  const focused = useIsFocused();

  useEffect(() => {
    if (!focused) return;
    let left = false;
    const timer = setTimeout(async () => {
      try {
        const seen = await deviceStorage.get(key);
        if ((seen && seen !== 'false') || left) return;
        await deviceStorage.set(key, 'true');
        start();
      } catch {
        // If the storage fails, the tour would come back on every visit. So we show none.
      }
    }, delayMs);
    return () => {
      left = true;
      clearTimeout(timer);
    };
  }, [delayMs, focused, key, start]);
}
