import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { COLORS } from '@/foundation/theme';
import { setStatusBarColor } from '@/store/actions';

/** Until the page has slid in. */
const DELAY_MS = 500;

/** Gives the strip behind the status bar the page's colour, for as long as the page is in view. */
export function WalletStatusBar({ primary, white }: { primary?: boolean; white?: boolean }) {
  const dispatch = useDispatch();
  const statusBarColor = primary ? COLORS.PRIMARY : white ? COLORS.WHITE : COLORS.BODY;
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => dispatch(setStatusBarColor({ statusBarColor })), DELAY_MS);
      return () => {
        clearTimeout(timer);
        dispatch(setStatusBarColor({ statusBarColor: COLORS.WHITE }));
      };
    }, [dispatch, statusBarColor]),
  );
  return null;
}
