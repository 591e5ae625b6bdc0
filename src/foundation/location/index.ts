export * from './localizationActions';
export { LocalizationReducer } from './LocalizationReducer';
export { locationHandlers } from './localizationSaga';
