import { CardField, createToken, StripeProvider } from '@stripe/stripe-react-native';
import { useImperativeHandle, useRef } from 'react';
import { AppConfig } from '@/foundation/config/AppConfig';
import { COLORS, SIZES } from '@/foundation/theme';
import { fieldStyle } from './fieldStyle';
import type { CardEntryProps } from './types';

const cardStyle = {
  backgroundColor: COLORS.WHITE,
  textColor: COLORS.BLACK,
  placeholderColor: COLORS.LIGHT_GRAY,
  fontSize: SIZES.FONT,
};

export function StripeField({ ref, labels, disabled, onChange }: CardEntryProps) {
  const isComplete = useRef(false);

  useImperativeHandle(ref, () => ({
    async createToken() {
      if (!isComplete.current) return null;
      const { token, error } = await createToken({ type: 'Card' });
      // The SDK's own message can quote the card.
      if (!token && error?.type !== 'card_error') throw new Error('The card service gave no token');
      return token?.id ?? null;
    },
  }));

  return (
    <StripeProvider publishableKey={AppConfig.STRIPE_PUBLIC}>
      <CardField
        accessibilityLabel={labels.number}
        postalCodeEnabled={false}
        disabled={disabled}
        cardStyle={cardStyle}
        style={fieldStyle}
        onCardChange={({ complete }) => {
          isComplete.current = complete;
          onChange();
        }}
      />
    </StripeProvider>
  );
}
