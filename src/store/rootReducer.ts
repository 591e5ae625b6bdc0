import { combineReducers } from 'redux';
import { LoginReducer } from '@/features/accounts/state/LoginReducer';
import { BottomBarReducer } from '@/features/shell/state/bottomBar';
import { statusBarReducer } from '@/features/shell/state/statusBar';

export const rootReducer = combineReducers({
  // Foundation

  // App shell
  BottomBarReducer,
  statusBarReducer,

  // Accounts
  LoginReducer,

  // Doctor discovery

  // Booking

  // Profiles
});

export type RootState = ReturnType<typeof rootReducer>;
