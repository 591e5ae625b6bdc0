import { CardField, createToken, StripeProvider } from '@stripe/stripe-react-native';
import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/config/AppConfig';
import { COLORS, SIZES } from '@/foundation/theme';
import { fieldStyle } from './fieldStyle';
import type { CardEntryProps } from './types';

const cardStyle = {
  backgroundColor: COLORS.WHITE,
  textColor: COLORS.TEXT_PRIMARY,
  placeholderColor: COLORS.LIGHT_GRAY,
  fontSize: SIZES.INPUT_FONT_SIZE,
  borderWidth: SIZES.INPUT_BORDER_WIDTH,
  borderRadius: SIZES.INPUT_BORDER_RADIUS,
};

/** On Android the error has no type: only its message tells a lost connection from a refused card. */
const isAboutCard = (error: { type?: string; message?: string } | undefined) =>
  Platform.OS === 'android' ? !error?.message?.includes('IOException') : error?.type === 'card_error';

export function StripeField({ ref, labels, wrong, disabled, onChange }: CardEntryProps) {
  const isComplete = useRef(false);

  useImperativeHandle(ref, () => ({
    async createToken() {
      if (!isComplete.current) return null;
      const { token, error } = await createToken({ type: 'Card' });
      // We throw an error of our own, since the SDK's message can quote the card.
      if (!token && !isAboutCard(error)) throw new Error('The card service gave no token');
      return token?.id ?? null;
    },
  }));

  return (
    <StripeProvider publishableKey={AppConfig.STRIPE_PUBLIC}>
      <CardField
        accessibilityLabel={labels.number}
        postalCodeEnabled={false}
        disabled={disabled}
        cardStyle={{ ...cardStyle, borderColor: wrong ? COLORS.RED : COLORS.INPUT_BORDER }}
        style={fieldStyle}
        onCardChange={({ complete }) => {
          isComplete.current = complete;
          onChange();
        }}
      />
    </StripeProvider>
  );
}
