export { setMainNavigationButtonVisible, setVisible } from './bottomBar';
export { setStatusBarColor } from './statusBar';
