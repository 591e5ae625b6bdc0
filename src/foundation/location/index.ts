export * from './localizationActions';
export { LocalizationReducer } from './LocalizationReducer';
export { localizationSaga } from './localizationSaga';
