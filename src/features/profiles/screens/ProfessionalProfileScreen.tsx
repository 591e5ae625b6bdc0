/*
 * Puts the professional profile's menu on a scrolling page, and passes on only the navigation that
 * it needs.
 */
import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { ProfessionalProfileOptions } from './ProfessionalProfileOptions';

export function ProfessionalProfileScreen({ navigation }: ScreenProps<'ProfessionalProfile'>) {
  return (
    <GlobalWrapper scroll>
      <ProfessionalProfileOptions navigation={navigation} />
    </GlobalWrapper>
  );
}
