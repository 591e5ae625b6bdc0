import { localAction } from '@/foundation/request';
import { setMainNavigationButtonVisible } from '../state/bottomBar';
import { setStatusBarColor } from '../state/statusBar';

export const shellCreators = {
  setMainNavigationButtonVisible,
  setVisible: localAction<boolean>('SHOW_MAIN_BUTTON_ACTION'),
  setStatusBarColor,
};
