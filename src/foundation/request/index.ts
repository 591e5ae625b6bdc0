export { handle, handleLatest } from './handle';
export { localAction } from './localAction';
export { notSignedIn } from './notSignedIn';
export { operation, type Operation } from './operation';
export { requestSlice } from './requestSlice';
export { takePage, type PagedList, type Pagination } from './takePage';
export { withFieldNames } from './withFieldNames';
