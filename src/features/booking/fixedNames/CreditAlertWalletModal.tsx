import { TwoWayNotice } from '@/components/TwoWayNotice';

interface CreditAlertWalletModalProps {
  visible: boolean;
  onMyWallet: () => void;
  onContinue: () => void;
}

export const CreditAlertWalletModal = ({ visible, onMyWallet, onContinue }: CreditAlertWalletModalProps) => (
  <TwoWayNotice
    visible={visible}
    text="AppointmentsScreen:creditAlertWalletModalMsg"
    ways={[
      ['Menu:wallet', onMyWallet],
      ['userTypeModal:contButton', onContinue],
    ]}
  />
);
