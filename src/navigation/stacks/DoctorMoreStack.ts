import { DoctorAccountSettingsScreen } from '@/features/accounts/screens/DoctorAccountSettingsScreen';
import { DoctorSettingsScreen } from '@/features/accounts/screens/DoctorSettingsScreen';
import { MoreDoctorScreen } from '@/features/home/screens/MoreDoctorScreen';
import * as DoctorScreens from '../screens/DoctorScreens';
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
  {
    name: 'PersonalProfile',
    screen: () => DoctorScreens.DoctorPersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
  },
  {
    name: 'ProfessionalProfile',
    screen: () => DoctorScreens.ProfessionalProfileScreen,
    header: back('settingsOptiions:professional'),
  },
  {
    name: 'PrimarySpeciality',
    screen: () => DoctorScreens.PrimarySpecialityScreen,
    header: back('doctorProfile:primarySpeciality', { plus: true, primarySpeciality: true }),
  },
  {
    name: 'AddPrimary',
    screen: () => DoctorScreens.AddPrimary,
    header: back('professionalProfile:AddPrimarySpecialities'),
  },
  {
    name: 'UpdatePrimary',
    screen: () => DoctorScreens.UpdatePrimary,
    header: back('professionalProfile:updatePrimary'),
  },
  {
    name: 'SubSpecialityScreen',
    screen: () => DoctorScreens.SubSpecialityScreen,
    header: back('doctorProfile:subSpeciality', { plus: true, secondarySpec: true }),
  },
  {
    name: 'AddSubSpecialityScreen',
    screen: () => DoctorScreens.AddSubSpecialityScreen,
    header: back('professionalProfile:AddSecondarySpeciality'),
  },
  {
    name: 'UpdateSubSpecialityScreen',
    screen: () => DoctorScreens.UpdateSubSpecialityScreen,
    header: back('professionalProfile:updateSecondary'),
  },
  {
    name: 'CertificationsScreen',
    screen: () => DoctorScreens.CertificationsScreen,
    header: back('doctorProfile:certifications', { plus: true, certification: true }),
  },
  {
    name: 'AddCertificationScreen',
    screen: () => DoctorScreens.AddCertificationScreen,
    header: back('professionalProfile:addCertifications'),
  },
  {
    name: 'UpdateCertificationsScreen',
    screen: () => DoctorScreens.UpdateCertificationsScreen,
    header: back('professionalProfile:updateCertification'),
  },
]);
