import { use, useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { BringIntoViewContext } from '@/components/ScrollArea/BringIntoView';

interface ConfirmationProps {
  /** The choice that `children` confirm. */
  of: string | null | undefined;
  children: ReactNode;
}

/** Confirms a choice below all choices, where a small screen may not show it: so we scroll it into view. */
export function Confirmation({ of: choice, children }: ConfirmationProps) {
  const box = useRef<View>(null);
  const told = useRef(choice);
  const bringIntoView = use(BringIntoViewContext);
  useEffect(() => {
    if (told.current === choice) return;
    told.current = choice;
    box.current?.measureInWindow((x, y, width, height) => void bringIntoView({ x, y, width, height }));
  }, [choice, bringIntoView]);

  return (
    !!children && (
      <View ref={box} collapsable={false}>
        {children}
      </View>
    )
  );
}
