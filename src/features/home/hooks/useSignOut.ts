import { useStore } from 'react-redux';
import { logoutUser } from '@/features/accounts/state/sessionActions';
import { t, type TranslationKey } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import type { RootState } from '@/store/rootReducer';

/** What has not reached anybody yet, and ends with the session. */
function lossIn({ openChatsReducer, RecordChangesReducer }: RootState): TranslationKey | undefined {
  if (openChatsReducer.unsent.length > 0) return 'chat:unsentWillBeLost';
  if (Object.values(RecordChangesReducer).some((changes) => changes > 0))
    return 'healthRecords:changeWillBeLost';
  return undefined;
}

/** Signs out at once, unless something would be lost by it. */
export function useSignOut() {
  const { dispatch, getState } = useStore<RootState>();
  return () => {
    const signOut = () => void dispatch(logoutUser(getState().LoginReducer.userRole));
    const loss = lossIn(getState());
    if (!loss) return signOut();
    alert(t('Alert:warning'), t(loss), [
      { text: t('Alert:cancel'), style: 'cancel' },
      { text: t('Menu:logout'), style: 'destructive', onPress: signOut },
    ]);
  };
}
