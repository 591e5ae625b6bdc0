export { FetchHTINumberDataReducer } from './htiNumber';
