import { setMainNavigationButtonVisible, setVisible } from '../state/bottomBar';
import { setStatusBarColor } from '../state/statusBar';

export const shellCreators = { setMainNavigationButtonVisible, setVisible, setStatusBarColor };
