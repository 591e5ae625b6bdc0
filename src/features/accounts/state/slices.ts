export { LoginReducer } from './LoginReducer';
export { SessionHoldsReducer } from './sessionHolds';
