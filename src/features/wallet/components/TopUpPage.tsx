import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Notice } from '@/components/Notice';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { TopUp } from '../hooks/useTopUp';
import type { AskedFor } from '../state/topUpOnce';
import { OpenTopUpFooter } from './OpenTopUpFooter';
import { Total } from './Total';
import { WalletStatusBar } from './WalletStatusBar';

interface TopUpPageProps {
  /** Shown above the form, on the header's colour. */
  head: ReactNode;
  /** As long as the last top-up may still go through, the page shows it in place of the form. */
  topUp?: TopUp;
  footer: ReactNode;
  children: ReactNode;
}

function LastTopUp({ askedFor }: { askedFor: AskedFor }) {
  if ('voucher' in askedFor) return <Total label={t('Wallet:voucher')} amount={askedFor.voucher} isLong />;
  const amount = 'dollars' in askedFor ? `${askedFor.dollars} $` : `${askedFor.dinars} ${t('Wallet:lyd')}`;
  return <Total label={t('Wallet:amount')} amount={amount} />;
}

/** The frame of every payment provider's page. */
export function TopUpPage({ head, topUp, footer, children }: TopUpPageProps) {
  const open = topUp?.open;
  return (
    <Block flex backgroundColor={COLORS.BODY}>
      <WalletStatusBar primary />
      <GlobalWrapper scroll style={styles.page} footer={open ? <OpenTopUpFooter {...open} /> : footer}>
        <Block style={styles.head}>{head}</Block>
        {open && (
          <>
            <Notice text={t('Wallet:outcomeUnknown')} />
            <LastTopUp askedFor={open.askedFor} />
          </>
        )}
        {/* The form is only hidden, so that the card's field keeps what was typed. */}
        <Block style={open ? styles.hidden : styles.form}>{children}</Block>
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
