import type { ReactNode } from 'react';
import { Button } from '@/components/Button';
import { ErrorText } from '@/components/ErrorText';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { t } from '@/foundation/i18n';

interface RecordFormProps {
  busy: boolean;
  isPicking: boolean;
  onSave: () => void;
  /** Throws away what was typed. Without it there is no such button. */
  onDiscard?: () => void;
  saveText?: string;
  /** Says that the last save has stored the record, but not all changes of its files. */
  filesError?: string;
  children: ReactNode;
}

/** The page around the fields of every record's form, with its buttons. */
export function RecordForm(props: RecordFormProps) {
  const { busy, onSave, onDiscard, saveText = t('healthRecords:save'), filesError, children } = props;
  return (
    <GlobalWrapper
      scroll
      footer={
        <>
          {!busy && <ErrorText error={filesError} />}
          <Button
            primary
            main
            text={saveText}
            loading={busy}
            disabled={busy || props.isPicking}
            onPress={onSave}
          />
          {onDiscard && (
            <Button
              white
              text={t('Generic:discard')}
              disabled={busy || props.isPicking}
              onPress={onDiscard}
            />
          )}
        </>
      }
    >
      {children}
    </GlobalWrapper>
  );
}
