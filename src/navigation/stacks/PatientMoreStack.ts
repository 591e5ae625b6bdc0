/*
 * Builds the stack behind the patient's menu page: settings, health records, wallet and top-ups.
 * Each kind of record has a list, an add form and an edit form, and the list's header carries
 * `plus` with a flag for its kind. `createStack` leaves out `Records` and the top-up pages unless
 * the role in the store is `ROLE_PATIENT`, while the lists and forms stay for whoever has this
 * stack. Shared routes are spread in, so a name may not stand both in a shared array and in this
 * table.
 */
import { PatientAccountSettingsScreen } from '@/features/accounts/screens/PatientAccountSettingsScreen';
import { PatientSettingsScreen } from '@/features/accounts/screens/PatientSettingsScreen';
import { PatientAppointmentDetailsScreen } from '@/features/appointments/screens/PatientAppointmentDetailsScreen';
import { VisitReportScreen } from '@/features/clinicalNotes/screens/VisitReportScreen';
import { Records } from '@/features/healthRecords/screens/Records';
import * as recordForms from '@/features/healthRecords/screens/formScreens';
import * as recordLists from '@/features/healthRecords/screens/listScreens';
import { PersonalProfileScreen } from '@/features/profiles/screens/PersonalProfileScreen';
import * as PatientScreens from '../screens/PatientScreens';
import * as CommonScreens from '../screens/CommonScreens';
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
    screen: () => PersonalProfileScreen,
    header: back('settingsOptiions:personalProfile'),
  },
  { name: 'Records', screen: () => Records, header: back('Menu:health'), role: 'ROLE_PATIENT' },
  {
    name: 'Conditions',
    // The header becomes a title, `back: true`, `plus: true` and `addConditions: true`. The
    // doctor's appointments stack shows the same screen without the last two, so a change to the
    // screen reaches doctors too.
    screen: () => recordLists.Conditions,
    header: back('Menu:conditions', { plus: true, addConditions: true }),
  },
  { name: 'Labs', screen: () => recordLists.Labs, header: back('Menu:labs', { plus: true, addLabs: true }) },
  {
    name: 'Medical Reports',
    screen: () => recordLists.MedicalReports,
    header: back('Menu:medicalReports', { plus: true, addReports: true }),
  },
  {
    name: 'Procedures',
    screen: () => recordLists.Procedures,
    header: back('Menu:procedures', { plus: true, addProcedures: true }),
  },
  {
    name: 'Medication',
    screen: () => recordLists.Medication,
    header: back('Menu:medication', { plus: true, addMedication: true }),
  },
  {
    name: 'GenericRecords',
    screen: () => recordLists.GenericRecords,
    header: back('Menu:generic', { plus: true, addGeneric: true }),
  },
  { name: 'AddMedication', screen: () => recordForms.AddMedication, header: back('Menu:addMedication') },
  { name: 'AddProcedures', screen: () => recordForms.AddProcedures, header: back('Menu:addProcedure') },
  { name: 'AddLabs', screen: () => recordForms.AddLabs, header: back('Menu:addLabs') },
  { name: 'AddConditions', screen: () => recordForms.AddConditions, header: back('Menu:addConditions') },
  { name: 'AddReports', screen: () => recordForms.AddReports, header: back('Menu:addReports') },
  { name: 'AddGeneric', screen: () => recordForms.AddGeneric, header: back('Menu:addHealth') },
  { name: 'EditConditions', screen: () => recordForms.EditConditions, header: back('Menu:editConditions') },
  { name: 'EditReports', screen: () => recordForms.EditReports, header: back('Menu:editReports') },
  { name: 'EditMedication', screen: () => recordForms.EditMedication, header: back('Menu:editMedication') },
  { name: 'EditProcedures', screen: () => recordForms.EditProcedures, header: back('Menu:editProcedures') },
  { name: 'EditLabs', screen: () => recordForms.EditLabs, header: back('Menu:editLabs') },
  { name: 'EditGeneric', screen: () => recordForms.EditGeneric, header: back('Menu:editGeneric') },
  {
    name: 'AppointmentDetailsPatientMoreStack',
    // The name differs from the `AppointmentDetails` of the appointments stack. A request for that
    // shorter name finds no route here and passes on to the navigators around this one, whereas
    // this name opens the appointment on top of the pages in this stack.
    screen: () => PatientAppointmentDetailsScreen,
    header: back('Screen:appointmentDetails'),
  },
  // The home tab's stack has the visit report too. This stack lists it as well, so that Back leads from the report
  // to the appointment that was opened from the wallet.
  {
    name: 'Visit Report',
    screen: () => VisitReportScreen,
    header: back('AppointmentDetails:myPrescriptions'),
  },
  ...topUpRoutes,
  {
    name: 'AddCreditMiza',
    // The spread adds three fields: a `header` with the title, `back: true` and `white: true`, the
    // page colour `COLORS.PRIMARY`, and the role `ROLE_PATIENT`. A `header` or `page` written
    // after it would replace the shared one.
    screen: () => CommonScreens.AddCreditMizaScreen,
    ...topUpPage('Wallet:addCreditMiza'),
  },
  {
    name: 'AddCreditTadawul',
    // This page and the one before it stand outside `topUpRoutes`, so a stack that spreads that
    // array gets the three ways to pay in it but not these two.
    screen: () => CommonScreens.AddCreditTadawulScreen,
    ...topUpPage('Wallet:addCreditTadawul'),
  },
]);
