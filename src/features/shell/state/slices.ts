export { statusBarReducer } from './statusBar';
