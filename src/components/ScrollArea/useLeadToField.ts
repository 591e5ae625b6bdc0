import { useCallback, useState, useSyncExternalStore, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { isToastShown, subscribe } from '@/foundation/toast/toastState';
import { TOAST_END } from '../Toast/place';
import { useSafeInsets } from '../useSafeInsets';

/** React Native has this method on phones and in a browser, but leaves it out of its types. */
export type Scroller = ScrollView & { getInnerViewRef(): View | null };

/**
 * Scrolls to a field that does not show whole, far enough for a toast not to cover it. The first field of a page
 * cannot be scrolled down, so the page takes a top margin for as long as the toast shows.
 */
export function useLeadToField(area: RefObject<View | null>, scroller: RefObject<Scroller | null>) {
  const { top: inset } = useSafeInsets();
  const [marginTop, setMarginTop] = useState(0);
  const hasToast = useSyncExternalStore(subscribe, isToastShown);
  if (!hasToast && marginTop > 0) setMarginTop(0);

  const leadToField = useCallback(
    (box: View) =>
      area.current?.measureInWindow((_areaX, areaTop, _areaWidth, areaHeight) =>
        box.measureInWindow((_x, top, _width, height) => {
          const freeFrom = Math.max(areaTop, inset + TOAST_END + SIZES.BASE / 2);
          const content = scroller.current?.getInnerViewRef();
          if (!content || (top >= freeFrom && top + height <= areaTop + areaHeight)) return;
          box.measureLayout(content, (_left, y) => {
            const distance = y - (freeFrom - areaTop);
            setMarginTop(Math.max(-distance, 0));
            scroller.current?.scrollTo({ y: Math.max(distance, 0) });
          });
        }),
      ),
    [area, scroller, inset],
  );
  return { leadToField, marginTop };
}
