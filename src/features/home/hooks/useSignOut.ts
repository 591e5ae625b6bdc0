import { useStore } from 'react-redux';
import { useAskBeforeLoss } from '@/features/accounts/shared/useAskBeforeLoss';
import { logoutUser } from '@/features/accounts/state/sessionActions';
import type { RootState } from '@/store/rootReducer';

export function useSignOut() {
  const { dispatch, getState } = useStore<RootState>();
  const askBeforeLoss = useAskBeforeLoss('signOut');
  return () =>
    askBeforeLoss('Menu:logout', () => void dispatch(logoutUser(getState().LoginReducer.userRole)));
}
