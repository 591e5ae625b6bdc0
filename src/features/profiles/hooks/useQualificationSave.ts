import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { t } from '@/foundation/i18n';
import type { Operation } from '@/foundation/request';
import type { Navigation } from '@/foundation/routes';
import { useWrite, type WriteListeners } from '@/store/useWrite';

/** The save of a speciality's or a certificate's form: a success says so and closes the form. */
export function useQualificationSave<Args extends unknown[], Data>(
  write: Pick<Operation<never, Data>, 'toggle'> & { request: (...args: Args) => { type: string } },
  listeners?: Pick<WriteListeners<Args, Data>, 'errorText' | 'onError'>,
) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return useWrite<Args, Data>(write, {
    ...listeners,
    successText: t('Generic:success'),
    // This very page, whichever page led to it and whatever lies on top by now.
    onSuccess: () =>
      navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState().key }),
  });
}
