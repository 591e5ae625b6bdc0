import { localAction } from '@/foundation/request';

export const setMainNavigationButtonVisible = localAction<boolean>('SET_MAIN_BUTTON_VISIBLE');
