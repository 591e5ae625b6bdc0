import { requestSlice } from '@/foundation/request';
import type { Role } from '@/records';
import * as types from './LoginActionTypes';

const initial = {
  loading: false,
  isLoggedIn: false,
  userRole: null as Role | null,
  /** A request to start the guided tour. */
  isFirstTimeAppOpen: false,
  toggleBookIcon: true,
};

const started = () => ({ loading: true });
const ended = () => ({ loading: false });

export const LoginReducer = requestSlice([], {
  initial,
  on: {
    [types.LOGIN_USER]: started,
    [types.LOGIN_SOCIAL]: started,
    [types.SAVE_USER]: started,
    [types.LOGIN_SUCCESS]: ended,
    [types.LOGIN_SOCIAL_SUCCESS]: ended,
    [types.SAVE_USER_SUCCESS]: ended,
    [types.API_ERROR]: ended,
    [types.TOGGLE_ERROR_SUCCESS]: ended,
    [types.SET_LOGGED_IN_TRUE]: () => ({ isLoggedIn: true }),
    [types.SET_LOGGED_IN_FALSE]: () => ({ isLoggedIn: false, userRole: null }),
    [types.LOGOUT_USER]: () => ({ userRole: null }),
    [types.SET_USER_ROLE]: (_, { payload }: { payload: Role | null }) => ({ userRole: payload }),
    [types.SET_IS_APP_OPEN_FIRST_TIME]: (_, { payload }: { payload: boolean }) => ({
      isFirstTimeAppOpen: payload,
    }),
    [types.TOGGLE_BOOK_ICON]: (_, { payload }: { payload: boolean }) => ({ toggleBookIcon: payload }),
  },
});
