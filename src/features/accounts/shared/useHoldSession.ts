import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { holdSession, letSessionGo } from '../state/sessionHolds';

/** While a call is running, a session that the server has ended goes on here. */
export function useHoldSession(isCalling: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isCalling) return;
    dispatch(holdSession());
    return () => void dispatch(letSessionGo());
  }, [dispatch, isCalling]);
}
