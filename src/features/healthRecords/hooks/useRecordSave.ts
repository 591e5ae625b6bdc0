import { useState } from 'react';
import { useLeavePage } from '@/components/useLeavePage';
import { useNewDraftKey } from '@/foundation/forms/useNewDraftKey';
import { t } from '@/foundation/i18n';
import { isDeletedMeanwhile } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { RecordKind, RecordOf, RecordRequests } from '@/records';
import { useWrite } from '@/store/useWrite';
import { recordDraftKey } from '../rules/recordDraftKey';
import { RECORD_KINDS } from '../rules/recordKinds';
import { saveFailureText, unfinishedText } from '../rules/saveFailureText';
import { actionsByKind } from '../state/actionsByKind';
import type { FormFiles, RecordSaveRequest, UnfinishedSave } from '../state/types';
import { unfinishedIn } from '../state/unfinishedIn';

/** Adds a record of the kind, or changes this one, and closes the form. All but `filesError` is for `useRecordForm`. */
export function useRecordSave<Kind extends RecordKind>(kind: Kind, opened?: RecordOf<Kind>) {
  const leave = useLeavePage(RECORD_KINDS[kind as RecordKind].list);
  const newDraftKey = useNewDraftKey(`new ${kind}`);
  const draftKey = opened ? recordDraftKey(kind, opened.id) : newDraftKey;
  const [isGone, setIsGone] = useState(false);
  const [changedMeanwhile, setChangedMeanwhile] = useState<object>();
  const [unfinished, setUnfinished] = useState<Partial<UnfinishedSave>>({});
  const [tried, setTried] = useState<NonNullable<RecordSaveRequest<Kind>['tried']>>([]);
  const listeners = {
    draftKey,
    isStored: (failure: unknown) => unfinishedIn(failure).madeId !== undefined,
    successText: t('healthRecords:dataAdded'),
    // For a form that was left: its record is in the list, and must not pass for complete.
    errorText: (failure: unknown) => unfinishedText(unfinishedIn(failure)) ?? saveFailureText(failure),
    onSuccess: leave,
    onError(failure: unknown) {
      const nowGone = isGone || isDeletedMeanwhile(failure);
      const left = unfinishedIn(failure);
      // An update that was not sent leaves the record as the one before it did.
      if (left.madeId || !opened || nowGone) setUnfinished(left);
      setIsGone(nowGone);
      showToast('error', saveFailureText(failure));
    },
    onChangedMeanwhile: setChangedMeanwhile,
  };
  const add = useWrite(actionsByKind[kind].add, listeners);
  const update = useWrite(actionsByKind[kind].update, listeners);

  return {
    draftKey,
    isStored: !!opened,
    leave,
    busy: add.busy || update.busy,
    /** The record is stored, and its files are not as they were sent. */
    filesError: unfinishedText(unfinished),
    changedMeanwhile,
    /** The record was deleted elsewhere, and its files with it. */
    isGone,
    /** `was` is what would go out without an edit. */
    save(data: RecordRequests[Kind], { was, files }: { was: RecordRequests[Kind]; files?: FormFiles }) {
      setTried([...tried, { data, filesData: files }]);
      if (opened && !isGone)
        return update.send({ data: { ...data, id: opened.id }, opened, was, filesData: files, tried });
      // Of one that was deleted elsewhere, the files have gone with it.
      const newData = {
        ...data,
        id: undefined,
        imageUrl: undefined,
        fileUrl: undefined,
      } as RecordSaveRequest<Kind>['data'];
      add.send({ data: newData, filesData: files, draftKey, madeId: unfinished.madeId, tried });
    },
  };
}
