import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

interface SaveButton {
  text?: TranslationKey;
  onPress: () => void;
  loading: boolean;
  disabled: boolean;
}

interface FormPageProps {
  /** Throws away what was edited. */
  onDiscard?: () => void;
  /** Absent while there is no form to save. */
  save?: SaveButton | null;
  onRefresh?: () => void;
  children: ReactNode;
}

/** Fields that scroll, above a Save button that stays in view. */
export function FormPage({ save, onDiscard, onRefresh, children }: FormPageProps) {
  const footer = save && (
    <>
      <Button
        primary
        main
        text={t(save.text ?? 'healthRecords:save')}
        loading={save.loading}
        disabled={save.loading || save.disabled}
        onPress={save.onPress}
      />
      {onDiscard && <Button white text={t('Generic:discard')} disabled={save.disabled} onPress={onDiscard} />}
    </>
  );
  return (
    <GlobalWrapper scroll onRefresh={onRefresh} footer={footer} style={styles.fields}>
      {children}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ fields: { gap: SIZES.BASE - SIZES.INPUT_MARGIN_BOTTOM } });
