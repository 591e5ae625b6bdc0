import { DoctorAccountSettingsScreen } from '@/features/accounts/screens/DoctorAccountSettingsScreen';
import { DoctorSettingsScreen } from '@/features/accounts/screens/DoctorSettingsScreen';
import { MoreDoctorScreen } from '@/features/home/screens/MoreDoctorScreen';
import { createStack } from './createStack';
import { moreRoutes } from './moreRoutes';
import { back } from './StackRoute';

export const DoctorMoreStack = createStack([
  { name: 'Menu', screen: () => MoreDoctorScreen, header: back('Screen:moreFeatures') },
  { name: 'Settings', screen: () => DoctorSettingsScreen, header: back('Menu:settings') },
  {
    name: 'AccountSettings',
    screen: () => DoctorAccountSettingsScreen,
    header: back('settingsOptiions:accountSettings'),
  },
  ...moreRoutes,
  { name: 'PersonalProfile', header: back('settingsOptiions:personalProfile') },
  { name: 'ProfessionalProfile', header: back('settingsOptiions:professional') },
  {
    name: 'PrimarySpeciality',
    header: back('doctorProfile:primarySpeciality', { plus: true, primarySpeciality: true }),
  },
  { name: 'AddPrimary', header: back('professionalProfile:AddPrimarySpecialities') },
  { name: 'UpdatePrimary', header: back('professionalProfile:updatePrimary') },
  {
    name: 'SubSpecialityScreen',
    header: back('doctorProfile:subSpeciality', { plus: true, secondarySpec: true }),
  },
  { name: 'AddSubSpecialityScreen', header: back('professionalProfile:AddSecondarySpeciality') },
  { name: 'UpdateSubSpecialityScreen', header: back('professionalProfile:updateSecondary') },
  {
    name: 'CertificationsScreen',
    header: back('doctorProfile:certifications', { plus: true, certification: true }),
  },
  { name: 'AddCertificationScreen', header: back('professionalProfile:addCertifications') },
  { name: 'UpdateCertificationsScreen', header: back('professionalProfile:updateCertification') },
]);
