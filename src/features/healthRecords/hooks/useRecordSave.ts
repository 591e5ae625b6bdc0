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

/**
 * Adds a record of this kind, or changes `opened`, and closes the form. Pass all but
 * `filesError` on to `useRecordForm`.
 */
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
    // If the form was left, only this text tells that a record in the list lacks its files.
    errorText: (failure: unknown) => unfinishedText(unfinishedIn(failure)) ?? saveFailureText(failure),
    onSuccess: leave,
    onError(failure: unknown) {
      const nowGone = isGone || isDeletedMeanwhile(failure);
      const left = unfinishedIn(failure);
      // If this update stored nothing, the warning that an earlier one left about the files must stay.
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
    /** Says that the record is stored, but not all changes of its files. */
    filesError: unfinishedText(unfinished),
    changedMeanwhile,
    /** The record was deleted elsewhere, and its files with it. */
    isGone,
    /** `was` is the request as it would be if nothing had been edited. */
    save(data: RecordRequests[Kind], { was, files }: { was: RecordRequests[Kind]; files?: FormFiles }) {
      setTried([...tried, { data, filesData: files }]);
      if (opened && !isGone)
        return update.send({ data: { ...data, id: opened.id }, opened, was, filesData: files, tried });
      // A record that was deleted elsewhere is added anew, without its old files, which are gone too.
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
