import { useNavigation, usePreventRemove } from '@react-navigation/native';

interface StepsOnBack {
  /** Absent where there is no earlier step, and going back leaves the screen. */
  stepBack?: () => void;
  /** True while money is on its way: the screen stays to tell how it ended. */
  locked: boolean;
}

/** Makes the phone's back key and back gesture go one step back instead of throwing the wizard away. */
export function useStepsOnBack({ stepBack, locked }: StepsOnBack) {
  const navigation = useNavigation();
  usePreventRemove(locked || !!stepBack, ({ data: { action } }) => {
    if (locked) return;
    if (action.type === 'GO_BACK' || action.type === 'POP') stepBack?.();
    else navigation.dispatch(action);
  });
}
