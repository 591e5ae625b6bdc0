import { createContext, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { Modal as NativeModal, Platform, type ModalProps } from 'react-native';
import { createLine, type Join } from './createLine';

/** How long a modal may take to show. One in a hidden tab never does, and must not keep the others waiting. */
const PATIENCE_MS = 1500;

const Line = createContext<Join | undefined>(undefined);

/**
 * An iPhone shows one modal at a time, and one inside that. A second beside it would never appear,
 * so the modals below a `ModalLine` take turns there.
 */
export function ModalLine({ children }: { children: ReactNode }) {
  const [join] = useState(() => (Platform.OS === 'ios' ? createLine() : undefined));
  return <Line value={join}>{children}</Line>;
}

export function Modal({ visible = true, children, ...props }: Omit<ModalProps, 'onShow'>) {
  const join = useContext(Line);
  const [hasTurn, setHasTurn] = useState(false);
  const unseen = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!visible || !join) return;
    const leave = join(() => {
      setHasTurn(true);
      unseen.current = setTimeout(() => leave(), PATIENCE_MS);
    });
    return () => {
      clearTimeout(unseen.current);
      setHasTurn(false);
      leave();
    };
  }, [join, visible]);

  return (
    <NativeModal
      {...props}
      visible={visible && (hasTurn || !join)}
      onShow={() => clearTimeout(unseen.current)}
    >
      {join ? <ModalLine>{children}</ModalLine> : children}
    </NativeModal>
  );
}
