import { requestSlice } from '@/foundation/request';
import { setMainNavigationButtonVisible } from '../state/bottomBar';

export const BottomBarReducer = requestSlice([], {
  initial: { isBottomBarMainButtonVisible: true },
  on: {
    [setMainNavigationButtonVisible.type]: (_, { payload }: { payload: boolean }) => ({
      isBottomBarMainButtonVisible: payload,
    }),
  },
});
