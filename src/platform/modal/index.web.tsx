import { useEffect, useEffectEvent, useState } from 'react';
import { Modal as BrowserModal, type ModalProps } from 'react-native';

/** A browser stacks any number of modals. */
export { Fragment as ModalLine } from 'react';

/** The browser's modal gives the role to the one on top alone, and calls those below it modal all the same. */
const ROLE = { accessibilityRole: 'dialog' } as object;

export function Modal(props: ModalProps) {
  const { visible = true, onDismiss, onRequestClose } = props;
  const [hasFadedIn, setHasFadedIn] = useState(false);
  const close = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onRequestClose?.(event as never);
  });

  // The browser's modal hears the key only once it has faded in, and until then one below it would.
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
