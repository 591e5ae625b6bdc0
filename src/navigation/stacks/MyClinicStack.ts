/*
 * Builds the stack of a doctor's clinic pages, which opens with `ClinicScreen`. `still` turns the
 * animation off for all four. The first three share one title, so moving between them leaves the
 * header's text alone unless a page sets `headerTitle`.
 */
import * as DoctorScreens from '../screens/DoctorScreens';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const MyClinicStack = createStack([
  {
    name: 'ClinicScreen',
    screen: () => DoctorScreens.MyClinicScreen,
    header: back('Appoinments:myClinic'),
    still: true,
  },
  {
    name: 'MyClinicDetails',
    screen: () => DoctorScreens.MyClinicDetailsScreen,
    header: back('Appoinments:myClinic'),
    still: true,
  },
  {
    name: 'ViewMyClinic',
    screen: () => DoctorScreens.ViewMyClinicScreen,
    header: back('Appoinments:myClinic'),
    still: true,
  },
  {
    name: 'ViewAllClinics',
    screen: () => DoctorScreens.ViewAllClinicsScreen,
    header: back('Appoinments:viewAllClinics'),
    still: true,
  },
]);
