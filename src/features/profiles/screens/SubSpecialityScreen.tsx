/*
 * Shows the secondary specialities from the profile, and connects adding and changing to their
 * screens. The picked speciality travels to the change screen as `data`.
 */
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { subSpecialitiesOf } from '../state/qualifications';
import { SpecialityList } from './SpecialityList';

export const SubSpecialityScreen = ({ navigation }: ScreenProps<'SubSpecialityScreen'>) => (
  <SpecialityList
    rowsOf={subSpecialitiesOf}
    addText={t('professionalProfile:AddSecondarySpeciality')}
    onAdd={() => navigation.navigate('AddSubSpecialityScreen')}
    onUpdate={(data) => navigation.navigate('UpdateSubSpecialityScreen', { data })}
  />
);
