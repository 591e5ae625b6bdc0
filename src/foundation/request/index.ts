export { DoubtsReducer, setDoubt, type Doubt, type Doubts, type Unanswered } from './DoubtsReducer';
export {
  handle,
  handleFirst,
  handleInOrder,
  handleLatest,
  perform,
  type Handler,
  type Handlers,
  type Outcome,
  type Sender,
} from './handle';
export { holdsAllOf } from './holdsAllOf';
export { inTime } from './inTime';
export {
  changedMeanwhile,
  deletedMeanwhile,
  editedIn,
  isConflict,
  isDeletedMeanwhile,
  laidOver,
  storedMeanwhile,
} from './laidOver';
export { localAction } from './localAction';
export { makeRecord } from './makeRecord';
export { notSignedIn } from './notSignedIn';
export { foundOf, onceOnly, type Made, type OnceOnly, type Try } from './onceOnly';
export { actionsOf, operation, type Operation } from './operation';
export { pagedOperation, type PagedRead } from './pagedOperation';
export { readOperation, type About, type Held, type Read } from './readOperation';
export { requestSlice } from './requestSlice';
export { runAsStep } from './runAsStep';
export { underWay } from './underWay';
