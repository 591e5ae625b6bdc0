import { useLeavePage } from '@/components/useLeavePage';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { Operation } from '@/foundation/request';
import { useWrite, type WriteListeners } from '@/store/useWrite';

/** The save of a speciality's or a certificate's form: a success says so and closes the form. */
export function useQualificationSave<Args extends unknown[], Data>(
  write: Pick<Operation<never, Data>, 'toggle'> & { request: (...args: Args) => { type: string } },
  listeners?: Pick<WriteListeners<Args, Data>, 'draftKey' | 'isStored' | 'errorText' | 'onError'>,
) {
  const leave = useLeavePage();
  return useWrite<Args, Data>(write, {
    errorText: ownFailureText,
    ...listeners,
    successText: t('Generic:success'),
    onSuccess: leave,
  });
}
