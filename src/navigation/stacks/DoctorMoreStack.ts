/*
 * Builds the stack behind the doctor's menu page: settings, the pages shared with patients, and
 * the personal and professional profile. `Menu` has to stay first, since a stack opens with its
 * first route. The professional part repeats one pattern for primary specialities,
 * sub-specialities and certifications: a list, a page to add and a page to update. The lists give
 * their header extra flags such as `plus`, while the add and update pages have just the usual
 * arrow and title.
 */
import { DoctorAccountSettingsScreen } from '@/features/accounts/screens/DoctorAccountSettingsScreen';
import { DoctorSettingsScreen } from '@/features/accounts/screens/DoctorSettingsScreen';
import { MoreDoctorScreen } from '@/features/home/screens/MoreDoctorScreen';
import { AddCertificationScreen } from '@/features/profiles/screens/AddCertificationScreen';
import { AddPrimary } from '@/features/profiles/screens/AddPrimary';
import { AddSubSpecialityScreen } from '@/features/profiles/screens/AddSubSpecialityScreen';
import { CertificationsScreen } from '@/features/profiles/screens/CertificationsScreen';
import { DoctorPersonalProfileScreen } from '@/features/profiles/screens/DoctorPersonalProfileScreen';
import { PrimarySpecialityScreen } from '@/features/profiles/screens/PrimarySpecialityScreen';
import { ProfessionalProfileScreen } from '@/features/profiles/screens/ProfessionalProfileScreen';
import { SubSpecialityScreen } from '@/features/profiles/screens/SubSpecialityScreen';
import { UpdateCertificationsScreen } from '@/features/profiles/screens/UpdateCertificationsScreen';
import { UpdatePrimary } from '@/features/profiles/screens/UpdatePrimary';
import { UpdateSubSpecialityScreen } from '@/features/profiles/screens/UpdateSubSpecialityScreen';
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
    // Patients have a different screen under this same name in their own table. Code that asks for
    // `PersonalProfile` therefore need not know the role, as long as both tables keep the name.
    screen: () => DoctorPersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
  },
  {
    name: 'ProfessionalProfile',
    screen: () => ProfessionalProfileScreen,
    header: back('settingsOptiions:professional'),
  },
  {
    name: 'PrimarySpeciality',
    // `back` merges the second argument over its own fields, which gives a title, `back: true`,
    // `plus: true` and `primarySpeciality: true`. `StackHeader` translates the title and hands the
    // three flags to `Header` as they are.
    screen: () => PrimarySpecialityScreen,
    header: back('doctorProfile:primarySpeciality', { plus: true, primarySpeciality: true }),
  },
  {
    name: 'AddPrimary',
    screen: () => AddPrimary,
    header: back('professionalProfile:AddPrimarySpecialities'),
  },
  {
    name: 'UpdatePrimary',
    screen: () => UpdatePrimary,
    header: back('professionalProfile:updatePrimary'),
  },
  {
    name: 'SubSpecialityScreen',
    screen: () => SubSpecialityScreen,
    header: back('doctorProfile:subSpeciality', { plus: true, secondarySpec: true }),
  },
  {
    name: 'AddSubSpecialityScreen',
    screen: () => AddSubSpecialityScreen,
    header: back('professionalProfile:AddSecondarySpeciality'),
  },
  {
    name: 'UpdateSubSpecialityScreen',
    screen: () => UpdateSubSpecialityScreen,
    header: back('professionalProfile:updateSecondary'),
  },
  {
    name: 'CertificationsScreen',
    // The second flag differs from list to list: `certification` here, `secondarySpec` and
    // `primarySpeciality` above. With `plus` alone, `Header` could tell the three lists apart by
    // nothing but their titles.
    screen: () => CertificationsScreen,
    header: back('doctorProfile:certifications', { plus: true, certification: true }),
  },
  {
    name: 'AddCertificationScreen',
    screen: () => AddCertificationScreen,
    header: back('professionalProfile:addCertifications'),
  },
  {
    name: 'UpdateCertificationsScreen',
    screen: () => UpdateCertificationsScreen,
    header: back('professionalProfile:updateCertification'),
  },
]);
