import { useStore } from 'react-redux';
import { logoutUser } from '@/features/accounts/state/sessionActions';
import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import type { RootState } from '@/store/rootReducer';

/** Signs out at once, unless chat messages that have not been sent would be lost with the session. */
export function useSignOut() {
  const { dispatch, getState } = useStore<RootState>();
  return () => {
    const { LoginReducer, openChatsReducer } = getState();
    const signOut = () => void dispatch(logoutUser(LoginReducer.userRole));
    if (openChatsReducer.unsent.length === 0) return signOut();
    alert(t('Alert:warning'), t('chat:unsentWillBeLost'), [
      { text: t('Alert:cancel'), style: 'cancel' },
      { text: t('Menu:logout'), style: 'destructive', onPress: signOut },
    ]);
  };
}
