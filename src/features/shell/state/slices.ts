export { BottomBarReducer } from './bottomBar';
export { statusBarReducer } from './statusBar';
