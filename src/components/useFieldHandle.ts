import { use, useImperativeHandle, useRef, type Ref } from 'react';
import type { View } from 'react-native';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { LeadToFieldContext } from './ScrollArea/LeadToFieldContext';

/** Two refs for a field: its control takes the focus, and its box, label included, comes into view. */
export function useFieldHandle<Control extends { focus(): void }>(ref: Ref<FieldHandle> | undefined) {
  const control = useRef<Control>(null);
  const box = useRef<View>(null);
  const leadToField = use(LeadToFieldContext);
  useImperativeHandle(
    ref,
    () => ({
      focus: () => control.current?.focus(),
      comeIntoView: () => box.current && leadToField(box.current),
    }),
    [leadToField],
  );
  return { control, box };
}
