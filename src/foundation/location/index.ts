export * from './localizationActions';
export { LocalizationReducer } from './LocalizationReducer';
export { locationHandlers, rereadRates } from './localizationSaga';
