/*
 * Opens the form for adding a speciality, limited to secondary ones.
 */
import { AddSpeciality } from './AddSpeciality';

export const AddSubSpecialityScreen = () => <AddSpeciality isPrimary={0} />;
