import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Notice } from '@/components/Notice';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { TopUp } from '../hooks/useTopUp';
import { WalletStatusBar } from './WalletStatusBar';

interface TopUpPageProps {
  /** On the header's colour, above the form. */
  head: ReactNode;
  /** Until it is known what became of its last try, the page offers only to check again. */
  topUp?: TopUp;
  footer: ReactNode;
  children: ReactNode;
}

/** The frame of every provider's page. */
export function TopUpPage({ head, topUp, footer, children }: TopUpPageProps) {
  const checkButton = topUp?.checkAgain && (
    <Button
      primary
      main
      text={t('AppointmentWizard:checkAgain')}
      loading={topUp.isBusy}
      disabled={topUp.isBusy}
      onPress={topUp.checkAgain}
    />
  );
  return (
    <Block flex backgroundColor={COLORS.BODY}>
      <WalletStatusBar primary />
      <GlobalWrapper scroll style={styles.page} footer={checkButton ?? footer}>
        <Block style={styles.head}>{head}</Block>
        {checkButton && <Notice text={t('Wallet:outcomeUnknown')} />}
        {/* Hidden and not taken away, so that the card's field keeps what was typed. */}
        <Block style={checkButton ? styles.hidden : styles.form}>{children}</Block>
      </GlobalWrapper>
    </Block>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
  head: {
    alignItems: 'center',
    marginHorizontal: -SIZES.BASE,
    paddingHorizontal: SIZES.BASE,
    paddingBottom: SIZES.BASE,
    borderBottomStartRadius: SIZES.BASE * 2,
    borderBottomEndRadius: SIZES.BASE * 2,
    backgroundColor: COLORS.PRIMARY,
  },
  form: { gap: SIZES.BASE - SIZES.INPUT_MARGIN_BOTTOM },
  hidden: { display: 'none' },
});
