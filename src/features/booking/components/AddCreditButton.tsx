import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Button } from '@/components/Button';
import { TourStep } from '@/components/Tour';
import { PaymentTypeModal } from '@/features/wallet/shared/PaymentTypeModal';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { tourStop } from './tourStop';

/** `primary` where it is the only way on. The page that it leads to comes back to the checkout. */
export function AddCreditButton({ primary, disabled }: { primary: boolean; disabled: boolean }) {
  const navigation = useNavigation<Navigation>();
  const [visible, setVisible] = useState(false);
  return (
    <TourStep {...tourStop('AddCredit', 2)} width="55%">
      <Button
        primary={primary}
        white={!primary}
        height={SIZES.TOUCH_TARGET}
        text={t('Menu:addCredit')}
        disabled={disabled}
        onPress={() => setVisible(true)}
      />
      <PaymentTypeModal visible={visible} onHide={() => setVisible(false)} navigation={navigation} />
    </TourStep>
  );
}
