export { getQueryParams, pathOf, withQuery } from './address';
export * as ApiClient from './ApiClient';
export * as ApiResponseClient from './ApiResponseClient';
export { baseUrl, Endpoints } from './Endpoints';
export {
  failureText,
  isInDoubt,
  isNoAnswer,
  messageOf,
  objection,
  ownFailureText,
  refusalText,
  statusOf,
  type ErrorRecord,
} from './failure';
export { answered, answerWith } from './sendWrite';
export { settled } from './settled';
export { usableList, usablePage, usableRecord } from './usable';
