import {
  useFocusEffect,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { toggleBookIconAction } from '@/store/actions';

type Navigation = NavigationProp<ParamListBase>;

const tabAround = (navigation?: Navigation): Navigation | undefined =>
  !navigation || navigation.getState()?.type === 'tab' ? navigation : tabAround(navigation.getParent());

/** Hides the tab bar and its centre icon while the screen shows, however deep its stack lies. */
export function useFullScreen() {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();

  useFocusEffect(
    useCallback(() => {
      const showBar = (shown: boolean) => {
        tabAround(navigation)?.setOptions({ tabBarStyle: { display: shown ? 'flex' : 'none' } });
        dispatch(toggleBookIconAction(shown));
      };
      showBar(false);
      return () => showBar(true);
    }, [dispatch, navigation]),
  );
}
