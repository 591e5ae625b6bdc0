/*
 * Opens the form for adding a speciality, limited to primary ones.
 */
import { AddSpeciality } from './AddSpeciality';

export const AddPrimary = () => <AddSpeciality isPrimary={1} />;
