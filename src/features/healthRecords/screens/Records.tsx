import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { HealthRecNav } from '../components/HealthRecNav';

export const Records = ({ navigation, route }: ScreenProps<'Records'>) => (
  <GlobalWrapper scroll>
    <HealthRecNav navigation={navigation} params={route.params} />
  </GlobalWrapper>
);
