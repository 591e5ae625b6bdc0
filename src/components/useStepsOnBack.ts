import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import type { Navigation } from '@/foundation/routes';
import { isOwnLeave } from './useLeavePage';

interface StepsOnBack {
  /** Absent where there is no earlier step, and going back leaves the screen. */
  stepBack?: () => void;
  /** True while a request is on its way: the screen stays to tell how it ended. */
  locked?: boolean;
  /** Nothing has been entered that leaving would lose. */
  canLeave?: boolean;
}

/** Makes the phone's back key and back gesture go one step back, or close a panel, instead of leaving the screen. */
export function useStepsOnBack({ stepBack, locked = false, canLeave = false }: StepsOnBack) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  usePreventRemove(locked || !!stepBack, ({ data: { action } }) => {
    if (isOwnLeave(action)) return navigation.dispatch(action);
    if (!navigation.isFocused()) {
      // Something was opened over the screen: that alone goes.
      const { routes } = navigation.getState();
      const above = routes.length - 1 - routes.findIndex((route) => route.key === key);
      return above > 0 ? navigation.dispatch(StackActions.pop(above)) : undefined;
    }
    // The tab's own disc, which pops to the top, lies right between Back and Next and is easily hit.
    if (locked || (action.type === 'POP_TO_TOP' && !canLeave)) return;
    if (action.type === 'GO_BACK' || action.type === 'POP') stepBack?.();
    else navigation.dispatch(action);
  });
}
