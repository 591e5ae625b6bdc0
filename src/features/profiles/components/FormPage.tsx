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
  /** Absent while there is no form to save. */
  save?: SaveButton | null;
  onRefresh?: () => void;
  children: ReactNode;
}

/** Fields that scroll, over a Save that stays in view. */
export function FormPage({ save, onRefresh, children }: FormPageProps) {
  const footer = save && (
    <Button
      primary
      main
      text={t(save.text ?? 'healthRecords:save')}
      loading={save.loading}
      disabled={save.loading || save.disabled}
      onPress={save.onPress}
    />
  );
  return (
    <GlobalWrapper scroll isRefresh={!!onRefresh} onRefresh={onRefresh} footer={footer} style={styles.fields}>
      {children}
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ fields: { gap: SIZES.BASE - SIZES.INPUT_MARGIN_BOTTOM } });
