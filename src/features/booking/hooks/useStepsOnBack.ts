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
    // The tab's own disc, which pops to the top, lies right between Back and Next and is easily hit.
    if (locked || action.type === 'POP_TO_TOP') return;
    if (action.type === 'GO_BACK' || action.type === 'POP') stepBack?.();
    else navigation.dispatch(action);
  });
}
