/*
 * Opens the year form for a secondary speciality, fresh for each id.
 */
import type { ScreenProps } from '@/foundation/routes';
import { UpdateSpeciality } from './UpdateSpeciality';

export const UpdateSubSpecialityScreen = ({
  route: { params },
}: ScreenProps<'UpdateSubSpecialityScreen'>) => (
  <UpdateSpeciality key={params.data.id} holding={params.data} />
);
