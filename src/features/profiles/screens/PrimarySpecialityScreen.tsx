/*
 * Shows the primary specialities from the profile, and connects adding and changing to their
 * screens. The picked speciality travels to the change screen as `data`.
 */
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { primariesOf } from '../state/qualifications';
import { SpecialityList } from './SpecialityList';

export const PrimarySpecialityScreen = ({ navigation }: ScreenProps<'PrimarySpeciality'>) => (
  <SpecialityList
    rowsOf={primariesOf}
    addText={t('professionalProfile:AddPrimarySpecialities')}
    onAdd={() => navigation.navigate('AddPrimary')}
    onUpdate={(data) => navigation.navigate('UpdatePrimary', { data })}
  />
);
