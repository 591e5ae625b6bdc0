import { StackActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import type { Navigation } from '@/foundation/routes';
import { isOwnLeave } from './useLeavePage';

interface StepsOnBack {
  /** Goes to the earlier step. Absent on the first one, where going back leaves the screen. */
  stepBack?: () => void;
  /** True while a request is on its way: the screen stays to tell how it ended. */
  locked?: boolean;
  /** True if leaving the screen loses nothing that the user has entered. */
  canLeave?: boolean;
}

/** Makes the phone's back key and back gesture go one step back, or close a panel, instead of leaving the screen. */
export function useStepsOnBack({ stepBack, locked = false, canLeave = false }: StepsOnBack) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  usePreventRemove(locked || !!stepBack, ({ data: { action } }) => {
    if (isOwnLeave(action)) return navigation.dispatch(action);
    if (!navigation.isFocused()) {
      // Other pages lie over this screen. Only those close.
      const { routes } = navigation.getState();
      const above = routes.length - 1 - routes.findIndex((route) => route.key === key);
      return above > 0 ? navigation.dispatch(StackActions.pop(above)) : undefined;
    }
    // A tap on the tab that is open pops its stack to the top. The round tab for booking lies right between Back
    // and Next and is easily hit, so that tap must not throw away what was entered.
    if (locked || (action.type === 'POP_TO_TOP' && !canLeave)) return;
    if (action.type === 'GO_BACK' || action.type === 'POP') stepBack?.();
    else navigation.dispatch(action);
  });
}
