/*
 * Draws the page for topping up by card from the state and actions it is given, and keeps nothing
 * itself. The amount comes from a chip or, if the chip is 'other', from a text field, while the
 * card is typed into CardEntry, which the caller reaches through cardRef. A press of the send
 * button calls actions.pay, and the errors come back through state, each shown next to its input.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { ErrorText } from '@/components/ErrorText';
import { Text } from '@/components/Text';
import { isRTL, t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { CardEntry } from '@/platform/cardEntry';
import type { CardEntryHandle } from '@/platform/cardEntry/types';
import { AmountChips } from '../components/AmountChips';
import { AmountField } from '../components/AmountField';
import { ProviderLogo } from '../components/ProviderLogo';
import { SendButton } from '../components/SendButton';
import { TopUpPage } from '../components/TopUpPage';
import type { CardTopUp } from '../hooks/useCardTopUp';

interface StripeCardFormProps extends CardTopUp {
  cardRef: Ref<CardEntryHandle>;
  /** Set if the wallet is in dinars. Dots keep the rate's place until it is known. */
  exchangeRate?: number | '…';
}

export function StripeCardForm({ state, actions, cardRef, exchangeRate }: StripeCardFormProps) {
  const { chip, amount, errors, charge, isSending, isLeaving } = state;
  // The inputs are locked in both phases, but the button gets the two flags apart: isSending as
  // its sending state, isLeaving as plain disabling. So no second payment can be started from it
  // while the page is leaving.
  const isLocked = isSending || isLeaving;
  const labels = { number: t('Wallet:cardNumber'), expiry: t('Wallet:expiryDate'), cvc: 'CVC' };

  const footer = (
    <SendButton
      label="AppointmentWizard:payNow"
      isSending={isSending}
      disabled={isLeaving}
      onPress={actions.pay}
    />
  );

  // The rate's line is left out if the rate is undefined or 0, while '…' is truthy and keeps the
  // line in place. An amount error has one place at a time: under the chips, or inside the text
  // field if the chip is 'other'.
  return (
    <TopUpPage head={<ProviderLogo name="creditCard" />} topUp={charge} footer={footer}>
      <Block style={styles.form}>
        {!!exchangeRate && (
          <Text
            h5
            center
          >{`${t('Wallet:stripeNote')}${isRTL ? ' ' : ''}${exchangeRate}${t('Wallet:lyd')}`}</Text>
        )}
        <Block>
          <AmountChips chosen={chip} disabled={isLocked} onChoose={actions.choose} />
          {chip !== 'other' && <ErrorText error={errors.amount} />}
        </Block>
        <Block>
          {chip === 'other' && (
            <AmountField
              inDollars
              value={amount}
              error={errors.amount}
              editable={!isLocked}
              onChangeText={actions.setAmount}
            />
          )}
          <CardEntry
            ref={cardRef}
            labels={labels}
            wrong={!!errors.card}
            disabled={isLocked}
            onChange={actions.onCardChange}
          />
          <ErrorText error={errors.card} />
        </Block>
      </Block>
    </TopUpPage>
  );
}

const styles = StyleSheet.create({ form: { gap: SIZES.BASE } });
