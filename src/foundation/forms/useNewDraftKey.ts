import { useState } from 'react';
import { useStore } from 'react-redux';
import { savingKeyOf, type Drafts } from './DraftsReducer';

/**
 * Gives the key of a draft that was begun and not saved, so that its words come back. A draft that is still being
 * saved is left alone, and the next one gets a key of its own.
 */
function newDraftKey(drafts: Drafts, kind: string) {
  const isFree = (key: string) => !drafts[savingKeyOf(key)];
  const begun = Object.keys(drafts).find((key) => key.startsWith(`${kind} `) && drafts[key] && isFree(key));
  let number = 1;
  while (!isFree(`${kind} ${number}`)) number++;
  return begun ?? `${kind} ${number}`;
}

/** The key of a form that adds a record of this kind, such as "new certificate". */
export function useNewDraftKey(kind: string) {
  const store = useStore<{ DraftsReducer: Drafts }>();
  return useState(() => newDraftKey(store.getState().DraftsReducer, kind))[0];
}
