/*
 * Keeps the colour of the status bar in the store. It starts as the theme's white, and dispatching
 * the action puts the payload's colour in its place.
 */
import { localAction, requestSlice } from '@/foundation/request';
import { COLORS } from '@/foundation/theme';

export const setStatusBarColor = localAction<{ statusBarColor: string; barStyle?: string }>(
  'SET_STATUS_BAR_COLOR',
);

export const statusBarReducer = requestSlice([], {
  initial: { statusBarColor: COLORS.WHITE as string, barStyle: 'dark-content' as const },
  on: {
    [setStatusBarColor.type]: (_, { payload }: ReturnType<typeof setStatusBarColor>) => ({
      statusBarColor: payload.statusBarColor,
    }),
  },
});
