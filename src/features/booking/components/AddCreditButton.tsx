import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { TourStep } from '@/components/Tour';
import { PaymentTypeModal } from '@/features/wallet/shared/PaymentTypeModal';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { tourStop } from './tourStop';

interface AddCreditButtonProps {
  primary: boolean;
  disabled: boolean;
  isTourStop: boolean;
}

/**
 * Opens the ways to top up, from which the patient comes back to the checkout. It is `primary` if his
 * credit is too low to pay.
 */
export function AddCreditButton({ primary, disabled, isTourStop }: AddCreditButtonProps) {
  const navigation = useNavigation<Navigation>();
  const [visible, setVisible] = useState(false);
  const content = (
    <>
      <Button
        primary={primary}
        white={!primary}
        height={SIZES.TOUCH_TARGET}
        text={t('Menu:addCredit')}
        disabled={disabled}
        onPress={() => setVisible(true)}
      />
      <PaymentTypeModal visible={visible} onHide={() => setVisible(false)} navigation={navigation} />
    </>
  );
  if (!isTourStop) return <Block width="55%">{content}</Block>;
  return (
    <TourStep {...tourStop('AddCredit', 2)} width="55%">
      {content}
    </TourStep>
  );
}
