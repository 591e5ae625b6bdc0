import { useNavigation } from '@react-navigation/native';
import { useId, useState } from 'react';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import type { RecordKind, RecordRequests } from '@/records';
import { useWrite } from '@/store/useWrite';
import { RECORD_KINDS } from '../rules/recordKinds';
import { saveFailureText } from '../rules/saveFailureText';
import { actionsByKind } from '../state/actionsByKind';
import type { FormFiles, RecordSaveRequest } from '../state/types';
import { unfinishedIn } from '../state/unfinishedIn';

/** Adds a record of the kind, or changes the one with this id, and goes back to its list. */
export function useRecordSave<Kind extends RecordKind>(kind: Kind, id?: number) {
  const navigation = useNavigation<Navigation>();
  const draft = useId();
  const [madeId, setMadeId] = useState<number>();
  const listeners = {
    successText: t('healthRecords:dataAdded'),
    // For a form that was left: its record is in the list, and must not pass for complete.
    errorText: (failure: unknown) =>
      unfinishedIn(failure).madeId ? t('healthRecords:savedWithoutFiles') : saveFailureText(failure),
    onSuccess: () => navigation.popTo(RECORD_KINDS[kind as RecordKind].list),
    onError(failure: unknown) {
      setMadeId(unfinishedIn(failure).madeId ?? madeId);
      showToast('error', saveFailureText(failure));
    },
  };
  const add = useWrite(actionsByKind[kind].add, listeners);
  const update = useWrite(actionsByKind[kind].update, listeners);

  return {
    busy: add.busy || update.busy,
    /** The record is stored, and some of its files are not. */
    lacksFiles: madeId !== undefined,
    save(data: RecordRequests[Kind], filesData?: FormFiles) {
      if (id === undefined)
        add.send({ data: data as RecordSaveRequest<Kind>['data'], filesData, draft, madeId });
      else update.send({ data: { ...data, id }, filesData });
    },
  };
}
