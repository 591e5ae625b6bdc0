import { useCallback, useState, useSyncExternalStore, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { isToastShown, subscribe } from '@/foundation/toast/toastState';
import { TOAST_END } from '../Toast/place';
import { useSafeInsets } from '../useSafeInsets';

/** The framework has this on phones and in a browser, and leaves it out of its types. */
export type Scroller = ScrollView & { getInnerViewRef(): View | null };

/**
 * Scrolls to a field that does not show whole, so far that a toast above leaves it free. The first field of a page has
 * nothing to scroll away from: there the page takes a margin for as long as the toast shows.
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
            const way = y - (freeFrom - areaTop);
            setMarginTop(Math.max(-way, 0));
            scroller.current?.scrollTo({ y: Math.max(way, 0) });
          });
        }),
      ),
    [area, scroller, inset],
  );
  return { leadToField, marginTop };
}
