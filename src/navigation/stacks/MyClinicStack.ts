import { createStack } from './createStack';
import { back } from './StackRoute';

export const MyClinicStack = createStack([
  { name: 'ClinicScreen', header: back('Appoinments:myClinic'), still: true },
  { name: 'MyClinicDetails', header: back('Appoinments:myClinic'), still: true },
  { name: 'ViewMyClinic', header: back('Appoinments:myClinic'), still: true },
  { name: 'ViewAllClinics', header: back('Appoinments:viewAllClinics'), still: true },
]);
