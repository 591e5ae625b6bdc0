import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { holdSession, letSessionGo } from '../state/sessionHolds';

/** While a call is running, its user stays signed in on this phone, even if the server has ended his session. */
export function useHoldSession(isCalling: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isCalling) return;
    dispatch(holdSession());
    return () => void dispatch(letSessionGo());
  }, [dispatch, isCalling]);
}
