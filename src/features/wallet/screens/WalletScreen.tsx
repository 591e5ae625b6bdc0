/*
 * Feeds the wallet page with the balances and the history, and holds the one piece of state here:
 * whether the dialog with the ways of adding credit is open. The page asks for the dialog through
 * addCredit, and the dialog closes itself through onHide.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { useOwnBalances } from '../hooks/useOwnBalances';
import { usePaymentHistory } from '../hooks/usePaymentHistory';
import { PaymentTypeModal } from '../shared/PaymentTypeModal';
import { Wallet } from './Wallet';

export function WalletScreen({ navigation }: ScreenProps<'Wallet'>) {
  const [visible, setVisible] = useState(false);
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  // Both are always read together, so that the history fits the balances: a refund can come at any time.
  const balances = useOwnBalances();
  const history = usePaymentHistory();

  // Reloads both even if one alone has failed. Otherwise the list could show a refund that the
  // balances above it lack.
  function refreshPage() {
    history.reload();
    balances.reload();
  }

  return (
    <>
      <Wallet
        isPatient={isPatient}
        balances={balances}
        history={history}
        refreshPage={refreshPage}
        addCredit={() => setVisible(true)}
        openHistory={() => navigation.navigate('Wallet History')}
      />
      <PaymentTypeModal visible={visible} onHide={() => setVisible(false)} navigation={navigation} />
    </>
  );
}
