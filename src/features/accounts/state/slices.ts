export { LoginReducer } from './LoginReducer';
