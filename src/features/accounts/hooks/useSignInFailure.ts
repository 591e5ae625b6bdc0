import { useIsFocused } from '@react-navigation/native';
import { toggleUserError } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';

/** Hands a failed sign-in or registration to the page on show, not to the one that lies beneath it. */
export function useSignInFailure(onFailure: (failure: unknown) => void) {
  const { error, isFirstTimeError } = useAppSelector((state) => state.LoginReducer);
  useOutcome({
    success: false,
    error: isFirstTimeError,
    toggle: toggleUserError,
    mine: useIsFocused(),
    onError: () => onFailure(error),
  });
}
