import { useId, useState } from 'react';
import { showToast } from '@/components/Toast';
import { useLeavePage } from '@/components/useLeavePage';
import { t } from '@/foundation/i18n';
import type { RecordKind, RecordOf, RecordRequests } from '@/records';
import { useWrite } from '@/store/useWrite';
import { RECORD_KINDS } from '../rules/recordKinds';
import { saveFailureText } from '../rules/saveFailureText';
import { actionsByKind } from '../state/actionsByKind';
import { RECORD_TEXTS, type FormFiles, type RecordSaveRequest } from '../state/types';
import { unfinishedIn } from '../state/unfinishedIn';

const isText = ([name]: [string, unknown]) => RECORD_TEXTS.includes(name);

/** Adds a record of the kind, or changes this one, and closes the form. */
export function useRecordSave<Kind extends RecordKind>(kind: Kind, record?: RecordOf<Kind>) {
  const leave = useLeavePage(RECORD_KINDS[kind as RecordKind].list);
  const draft = useId();
  const [opened, setOpened] = useState(record);
  const [madeId, setMadeId] = useState<number>();
  const listeners = {
    successText: t('healthRecords:dataAdded'),
    // For a form that was left: its record is in the list, and must not pass for complete.
    errorText: (failure: unknown) =>
      unfinishedIn(failure).madeId ? t('healthRecords:savedWithoutFiles') : saveFailureText(failure),
    onSuccess: () => leave(),
    onError(failure: unknown) {
      setMadeId(unfinishedIn(failure).madeId ?? madeId);
      showToast('error', saveFailureText(failure));
    },
    // Of the other fields the form still shows what it has opened.
    onChangedMeanwhile: (stored: object) =>
      setOpened((held) => held && { ...held, ...Object.fromEntries(Object.entries(stored).filter(isText)) }),
  };
  const add = useWrite(actionsByKind[kind].add, listeners);
  const update = useWrite(actionsByKind[kind].update, listeners);

  return {
    busy: add.busy || update.busy,
    /** The record is stored, and some of its files are not. */
    lacksFiles: madeId !== undefined,
    /** What the server holds, where its text has changed since the form was opened. */
    changedMeanwhile: opened === record ? undefined : opened,
    save(data: RecordRequests[Kind], filesData?: FormFiles) {
      if (!record) add.send({ data: data as RecordSaveRequest<Kind>['data'], filesData, draft, madeId });
      else update.send({ data: { ...data, id: record.id }, opened, filesData });
    },
  };
}
