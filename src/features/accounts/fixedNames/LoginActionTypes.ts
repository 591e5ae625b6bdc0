export * from '../state/LoginActionTypes';
export const LOGIN_SOCIAL_ERROR = 'LOGIN_SOCIAL_ERROR';
