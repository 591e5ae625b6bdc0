import { useState } from 'react';

export interface ChoiceProps {
  /** The screen's value. Without it the control keeps its own. */
  checkValue?: boolean;
  initialValue?: boolean;
  /** Gets the opposite of what is shown. */
  onChange?: (chosen: boolean) => void;
}

/** The screen's value always wins, so a choice that the screen refuses never shows as taken. */
export function useChoice({ checkValue, initialValue = false, onChange }: ChoiceProps) {
  const [own, setOwn] = useState(initialValue);
  const chosen = checkValue ?? own;

  function toggle() {
    onChange?.(!chosen);
    if (checkValue === undefined) setOwn(!chosen);
  }
  return { chosen, toggle };
}
