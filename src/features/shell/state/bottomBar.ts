import { localAction, requestSlice } from '@/foundation/request';

export const setMainNavigationButtonVisible = localAction<boolean>('SET_MAIN_BUTTON_VISIBLE');
export const setVisible = localAction<boolean>('SHOW_MAIN_BUTTON_ACTION');

export const BottomBarReducer = requestSlice([], {
  initial: { isBottomBarMainButtonVisible: true },
  on: {
    [setMainNavigationButtonVisible.type]: (_, { payload }: { payload: boolean }) => ({
      isBottomBarMainButtonVisible: payload,
    }),
  },
});
