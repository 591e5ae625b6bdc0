import { OffersScreen } from '@/features/home/screens/OffersScreen';
import { OnceSeen } from './OnceSeen';

/** The one tab without a stack. */
export const OffersTab = () => (
  <OnceSeen>
    <OffersScreen />
  </OnceSeen>
);
