/*
 * Draws the wallet card with a total at the top and its parts below. The amounts become text
 * through the user's prices before they are laid out, and a part without an amount is left out.
 * For a patient the total includes the promotional credit; for a doctor it is the plain balance.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { withWholeAmounts } from '@/foundation/format/withWholeAmounts';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, isTextLarge, SIZES } from '@/foundation/theme';
import { usePrices } from '@/store/usePrices';
import { totalOf, type WalletBalances } from '../shared/balances';
import { walletText } from '../shared/walletText';

/**
 * Used as a minimum, so the card can grow beyond it when the text is large.
 */
export const BALANCE_CARD_HEIGHT = 184;

/** A doctor has no promotional credit, so his card leaves it out. */
export function BalanceCard({ balances, isPatient }: { balances: WalletBalances; isPatient: boolean }) {
  const prices = usePrices();
  const { balance, promoBalance } = balances;
  // Null means that the credit is unknown, and the empty text drops its part below. A negative
  // credit is shown as zero: -5 becomes 0.
  const promoText = promoBalance === null ? '' : prices.text(Math.max(promoBalance, 0), 0, true, false);
  // With large text the two parts stand below each other instead of side by side, and the second
  // then loses its alignment to the end.
  return (
    <Block space="between" style={styles.card}>
      <Block style={[styles.ring, styles.outerRing]} />
      <Block style={[styles.ring, styles.innerRing]} />
      <Block row role="group" aria-label={t('Wallet:wallet')} style={styles.top}>
        <Illustration name="logoWhite" width={43} height={45} />
        <Text h3 medium white>
          {t('Wallet:wallet')}
        </Text>
        <Text h1 bold white right numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
          {walletText(prices, isPatient ? totalOf(balances) : balance)}
        </Text>
      </Block>
      <Block row={!isTextLarge()} space="between" style={styles.parts}>
        {balance !== null && (
          <Part
            label="Wallet:myBalance"
            amount={walletText(prices, balance)}
            color={COLORS.FEEDBACK_POSITIVE}
          />
        )}
        {isPatient && !!promoText && (
          <Part
            atEnd={!isTextLarge()}
            label="Wallet:promoBalance"
            amount={promoText}
            color={COLORS.PENDING}
          />
        )}
      </Block>
    </Block>
  );
}

/**
 * One labelled amount. The label also names the group for screen readers, so that the amount is
 * not read without its meaning.
 */
function Part({
  label,
  amount,
  color,
  atEnd,
}: {
  label: TranslationKey;
  amount: string;
  color: string;
  /**
   * Aligns both texts to the right, for the part at the far end of the row.
   */
  atEnd?: boolean;
}) {
  return (
    <Block role="group" aria-label={t(label)} style={styles.part}>
      <Text h5 left right={atEnd} color={color}>
        {t(label)}
      </Text>
      <Text h2 bold left right={atEnd} color={color}>
        {withWholeAmounts(amount)}
      </Text>
    </Block>
  );
}

/**
 * The rings share one centre, 10 below the top edge and 30 from the end: -80 + 90 and -60 + 90 for
 * the outer, -40 + 50 and -20 + 50 for the inner. Change size and offset together to keep that.
 * The card's hidden overflow cuts off what sticks out, and `end` moves them to the other side in
 * right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: BALANCE_CARD_HEIGHT,
    gap: SIZES.BASE,
    padding: SIZES.BASE * 1.25,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.SECONDARY,
    overflow: 'hidden',
  },
  ring: { position: 'absolute', borderRadius: 100, backgroundColor: 'rgba(255, 255, 255, 0.06)' },
  outerRing: { top: -80, end: -60, width: 180, height: 180 },
  innerRing: { top: -40, end: -20, width: 100, height: 100 },
  top: { alignItems: 'center', gap: SIZES.BASE / 4 },
  total: { flex: 1, marginStart: SIZES.BASE / 2 },
  parts: { gap: SIZES.BASE / 2 },
  part: { flexShrink: 1 },
});
