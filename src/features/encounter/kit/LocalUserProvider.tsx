/*
 * Gives its children the local user.
 */
import { useContext, type ReactNode } from 'react';
import { LocalProvider, MaxUidContext, MinUidContext } from './contexts';

export function LocalUserProvider({ children }: { children: ReactNode }) {
  const [main] = useContext(MaxUidContext);
  const [firstThumbnail] = useContext(MinUidContext);
  // If the main place is not the local user's, the first thumbnail is taken without a check of its
  // `uid`.
  const local = main?.uid === 'local' ? main : firstThumbnail;
  return <LocalProvider value={local ?? {}}>{children}</LocalProvider>;
}
