/*
 * Opens the year form for a primary speciality, fresh for each id.
 */
import type { ScreenProps } from '@/foundation/routes';
import { UpdateSpeciality } from './UpdateSpeciality';

export const UpdatePrimary = ({ route: { params } }: ScreenProps<'UpdatePrimary'>) => (
  <UpdateSpeciality key={params.data.id} holding={params.data} />
);
