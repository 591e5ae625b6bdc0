import { PatientAccountSettingsScreen } from '@/features/accounts/screens/PatientAccountSettingsScreen';
import { PatientSettingsScreen } from '@/features/accounts/screens/PatientSettingsScreen';
import { AddCreditMizaScreen } from '@/features/wallet/screens/AddCreditMizaScreen';
import { AddCreditTadawulScreen } from '@/features/wallet/screens/AddCreditTadawulScreen';
import * as PatientScreens from '../screens/PatientScreens';
import { createStack } from './createStack';
import { moreRoutes } from './moreRoutes';
import { back } from './StackRoute';
import { topUpPage, topUpRoutes } from './topUpRoutes';

export const PatientMoreStack = createStack([
  { name: 'Menu', screen: () => PatientScreens.MoreScreen, header: back('Screen:moreFeatures') },
  { name: 'Settings', screen: () => PatientSettingsScreen, header: back('Menu:settings') },
  {
    name: 'AccountSettings',
    screen: () => PatientAccountSettingsScreen,
    header: back('settingsOptiions:accountSettings'),
  },
  ...moreRoutes,
  {
    name: 'PersonalProfile',
    screen: () => PatientScreens.PersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
  },
  { name: 'Records', header: back('Menu:health'), role: 'ROLE_PATIENT' },
  { name: 'Conditions', header: back('Menu:conditions', { plus: true, addConditions: true }) },
  { name: 'Labs', header: back('Menu:labs', { plus: true, addLabs: true }) },
  { name: 'Medical Reports', header: back('Menu:medicalReports', { plus: true, addReports: true }) },
  { name: 'Procedures', header: back('Menu:procedures', { plus: true, addProcedures: true }) },
  { name: 'Medication', header: back('Menu:medication', { plus: true, addMedication: true }) },
  { name: 'GenericRecords', header: back('Menu:generic', { plus: true, addGeneric: true }) },
  { name: 'AddMedication', header: back('Menu:addMedication') },
  { name: 'AddProcedures', header: back('Menu:addProcedure') },
  { name: 'AddLabs', header: back('Menu:addLabs') },
  { name: 'AddConditions', header: back('Menu:addConditions') },
  { name: 'AddReports', header: back('Menu:addReports') },
  { name: 'AddGeneric', header: back('Menu:addHealth') },
  { name: 'EditConditions', header: back('Menu:editConditions') },
  { name: 'EditReports', header: back('Menu:editReports') },
  { name: 'EditMedication', header: back('Menu:editMedication') },
  { name: 'EditProcedures', header: back('Menu:editProcedures') },
  { name: 'EditLabs', header: back('Menu:editLabs') },
  { name: 'EditGeneric', header: back('Menu:editGeneric') },
  {
    name: 'AppointmentDetailsPatientMoreStack',
    screen: () => PatientScreens.PatientAppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
  },
  ...topUpRoutes,
  { name: 'AddCreditMiza', screen: () => AddCreditMizaScreen, ...topUpPage('Wallet:addCreditMiza') },
  { name: 'AddCreditTadawul', screen: () => AddCreditTadawulScreen, ...topUpPage('Wallet:addCreditTadawul') },
]);
