import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import type { AppointmentDTO } from '@/records';
import { useWrite } from '@/store/useWrite';
import { chatExtension, extensionApproval, extensionRefusal, isExtensionPending } from '../state/chatTime';

/** More chat time: the doctor grants it or answers a request, the patient goes on to pay. */
export function useExtension(
  data: AppointmentDTO | null,
  pay: ((appointment: AppointmentDTO) => void) | undefined,
) {
  const navigation = useNavigation();
  const isPending = !!data && isExtensionPending(data);
  // A request that waits for the doctor opens its dialog by itself, but only once.
  const [shown, setShown] = useState({ isPending, isOpen: isPending });
  if (shown.isPending !== isPending) setShown({ isPending, isOpen: isPending });
  const close = () => setShown((last) => ({ ...last, isOpen: false }));

  function onError(failure: unknown) {
    close();
    if (navigation.isFocused()) showToast('error', ownFailureText(failure));
  }
  const told = {
    successText: t('Generic:success'),
    errorText: ownFailureText,
    onSuccess: close,
    onError,
  };
  const extension = useWrite(chatExtension, told);
  const approval = useWrite(extensionApproval, told);
  const refusal = useWrite(extensionRefusal, told);
  const isAnswering = approval.busy || refusal.busy;
  const about = data && { appointmentId: data.appointmentId };

  return {
    dialog: shown.isOpen ? (isPending ? 'pending' : 'offer') : undefined,
    open: () => setShown({ isPending, isOpen: true }),
    close,
    confirm() {
      if (!data || !about) return;
      if (!pay) return extension.send(about);
      close();
      pay(data);
    },
    approve: () => about && !isAnswering && approval.send(about),
    decline: () => about && !isAnswering && refusal.send(about),
    isExtending: extension.busy,
    isApproving: approval.busy,
    isDeclining: refusal.busy,
  } as const;
}

export type Extension = ReturnType<typeof useExtension>;
