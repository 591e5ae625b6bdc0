import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { COLORS } from '@/foundation/theme';
import { setStatusBarColor } from '../state/statusBar';

/** How long a page takes to slide in. */
const DELAY_MS = 500;

/** Gives the strip behind the status bar this colour, for as long as the page is in view. */
export function useStatusBarColor(statusBarColor: string) {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => dispatch(setStatusBarColor({ statusBarColor })), DELAY_MS);
      return () => {
        clearTimeout(timer);
        dispatch(setStatusBarColor({ statusBarColor: COLORS.WHITE }));
      };
    }, [dispatch, statusBarColor]),
  );
}
