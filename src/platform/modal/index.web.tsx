import { useEffect, useEffectEvent, useState } from 'react';
import { Modal as BrowserModal, type ModalProps } from 'react-native';

/** A browser shows any number of modals at once, so here none waits in line. */
export { Fragment as ModalLine } from 'react';

/** The framework gives this role only to the modal on top, though it marks those below as modal too. */
const ROLE = { accessibilityRole: 'dialog' } as object;

export function Modal(props: ModalProps) {
  const { visible = true, onDismiss, onRequestClose } = props;
  const [hasFadedIn, setHasFadedIn] = useState(false);
  const close = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onRequestClose?.(event as never);
  });

  // The framework's modal hears Escape only once it has faded in. Until then the key would close the modal below.
  const isFadingIn = visible && !hasFadedIn;
  useEffect(() => {
    if (!isFadingIn) return;
    const listener = (event: KeyboardEvent) => close(event);
    document.addEventListener('keyup', listener, true);
    return () => document.removeEventListener('keyup', listener, true);
  }, [isFadingIn]);

  return (
    <BrowserModal
      {...ROLE}
      {...props}
      onShow={() => setHasFadedIn(true)}
      onDismiss={() => {
        setHasFadedIn(false);
        onDismiss?.();
      }}
    />
  );
}
