export { getQueryParams, pathOf, withQuery } from './address';
export * as ApiClient from './ApiClient';
export * as ApiResponseClient from './ApiResponseClient';
export type { ErrorRecord, ResponseRecord } from './ApiResponseClient';
export { baseUrl, Endpoints, strapiUrl } from './Endpoints';
export { failureText, isNoAnswer, messageOf } from './failure';
export { usableList, usablePage, usableRecord } from './usable';
