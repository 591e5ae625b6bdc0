/*
 * Draws one wallet transaction as a card: type and amount on top, then status, appointment and
 * payment method, and the date at the bottom. The codes in the record become words through the
 * lookup functions for payments. The layout depends on the amount's text, since a worked-out
 * amount needs more room than a plain one.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { convertToLocal, convertToLocalAr } from '@/foundation/format/dates';
import { withWholeAmounts } from '@/foundation/format/withWholeAmounts';
import { withWholeTimes } from '@/foundation/format/withWholeTimes';
import { isRTL, t, type TranslationKey } from '@/foundation/i18n';
import { card, COLORS, isTextHuge, SIZES } from '@/foundation/theme';
import type { AppointmentId, WalletTransaction } from '@/records';
import { usePrices } from '@/store/usePrices';
import { amountText, isWorkedOut } from '../rules/transactions';
import {
  getPaymentMethodStatus,
  getPaymentStatus,
  getTransactionTypeStatus,
} from '../shared/PaymentConstants';

interface PaymentHistoryCardProps {
  item: WalletTransaction;
  openAppointment: (appointmentId: AppointmentId) => void;
}

export function PaymentHistoryCard({ item, openAppointment }: PaymentHistoryCardProps) {
  const prices = usePrices();
  // A constant of its own, so that TypeScript still knows it is set inside the press handler.
  // Without an appointment, both its line and the button are left out. The checks use `!!` because
  // React Native would try to render a bare 0, which fails outside a text.
  const { appointmentId } = item;
  const amount = amountText(prices, item);
  // Judges the finished text, not the record, so it has to come after `amountText`.
  const isLong = isWorkedOut(amount);

  // A long amount moves below the title, in a smaller size and always written from left to right,
  // so that its terms keep their order in Arabic. Huge text also puts the amount on its own row,
  // but keeps its size.
  return (
    <Block role="listitem" testID="payment" style={styles.card}>
      <Block row={!isLong && !isTextHuge()} space="between" style={styles.title}>
        <Text h3 bold left ternary style={styles.shrinking}>
          {getTransactionTypeStatus(item.transactionType, item.promo)}
        </Text>
        <Text h3={!isLong} h4={isLong} bold left ternary style={isLong ? styles.formula : styles.whole}>
          {withWholeAmounts(amount)}
        </Text>
      </Block>
      <Line label="AppointmentDetails:status" value={getPaymentStatus(item.status)} />
      {!!appointmentId && <Line label="Wallet:appointmentId" value={String(appointmentId)} />}
      <Line label="Wallet:paymentMethod" value={getPaymentMethodStatus(item.paymentMethod)} />
      <Block row space="between" style={styles.line}>
        <Text h5 bold left style={styles.shrinking}>
          {withWholeTimes((isRTL ? convertToLocalAr : convertToLocal)(item.createdAt))}
        </Text>
        {!!appointmentId && (
          <Button
            small
            outline
            primary
            width="40%"
            text={t('appointmentCard:viewDetails')}
            style={styles.details}
            onPress={() => openAppointment(appointmentId)}
          />
        )}
      </Block>
    </Block>
  );
}

/**
 * The label is a translation key, whereas the value must already be text for the user, which is
 * why the appointment's id is converted first.
 */
const Line = ({ label, value }: { label: TranslationKey; value: string }) => (
  <Block row space="between" style={styles.line}>
    <Text h4>{t(label)}</Text>
    <Text h4 ternary>
      {value}
    </Text>
  </Block>
);

/**
 * The shared card style comes first, so the entries after it win. In the title row the type
 * shrinks and wraps, while a plain amount keeps its full width.
 */
const styles = StyleSheet.create({
  card: {
    ...card,
    gap: SIZES.BASE / 2,
    marginBottom: SIZES.BASE,
    backgroundColor: COLORS.BACKGROUND_PAYMENT,
  },
  title: { columnGap: SIZES.BASE },
  line: { alignItems: 'center', gap: SIZES.BASE / 2 },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  formula: { writingDirection: 'ltr' },
  details: { backgroundColor: COLORS.WHITE },
});
