/*
 * Shows the shortcuts and decides from the store whether the clinic cards belong: the doctor's
 * type must not be Virtual and the country code must be LY.
 */
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { getDoctorType } from '@/features/profiles/state/getDoctorType';
import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { MyClinic } from './MyClinic';

export function MyClinicScreen({ navigation }: ScreenProps<'ClinicScreen'>) {
  const type = useAppSelector((state) => getDoctorType(state.DoctorProfileReducer.doctorProfile?.type));
  // Only the answer is selected, so a change between two other countries does not redraw the
  // screen.
  const isInLibya = useAppSelector((state) => state.LocalizationReducer.country_code === 'LY');
  return (
    <GlobalWrapper scroll>
      <MyClinic navigation={navigation} withClinics={type !== 'Virtual' && isInLibya} />
    </GlobalWrapper>
  );
}
