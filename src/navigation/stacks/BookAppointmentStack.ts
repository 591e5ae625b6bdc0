import { AppointmentGeneric } from '@/features/healthRecords/screens/AppointmentGeneric';
import { COLORS, SIZES } from '@/foundation/theme';
import * as CommonScreens from '../screens/CommonScreens';
import * as PatientScreens from '../screens/PatientScreens';
import { createStack } from './createStack';
import { back } from './StackRoute';
import { topUpRoutes } from './topUpRoutes';

export const BookAppointmentStack = createStack([
  {
    name: 'BookAppointmentOption',
    screen: () => CommonScreens.BookAppointmentOptionsScreen,
    header: { onlyWhenAsked: true },
  },
  {
    name: 'Specialities',
    screen: () => PatientScreens.SpecialitiesScreen,
    header: back('registerScreen:speciality'),
  },
  {
    name: 'DoctorsListing',
    screen: () => CommonScreens.DoctorsListingScreen,
    header: back('DoctorsListing:selectDoctor', { onlyWhenAsked: true }),
  },
  {
    name: 'MentalHealthScreen',
    screen: () => PatientScreens.MentalHealthScreen,
    header: back('registerScreen:speciality'),
  },
  {
    name: 'MentalHealthAssessmentScreen',
    screen: () => PatientScreens.MentalHealthAssessmentScreen,
    header: back('mentalHealth:checkUp'),
  },
  {
    name: 'BookOnlineAppointment',
    screen: () => PatientScreens.BookOnlineAppointmentScreen,
    header: { title: 'profileScreen:bookAppointment' },
  },
  {
    name: 'SpecialitiesInstant',
    screen: () => PatientScreens.SpecialitiesInstantScreen,
    header: back('registerScreen:speciality'),
    role: 'ROLE_PATIENT',
  },
  {
    name: 'StartInstantAppointment',
    screen: () => PatientScreens.StartInstantAppointment,
    header: back('AppointmentsScreen:waitingRoom', { onlyWhenAsked: true }),
    noSwipeBack: true,
    role: 'ROLE_PATIENT',
  },
  {
    name: 'DoctorsListingInstantAppointment',
    screen: () => PatientScreens.DoctorsListingInstantAppointmentScreen,
    header: back('DoctorsListing:selectDoctor'),
    role: 'ROLE_PATIENT',
  },
  {
    name: 'BookInstantAppointment',
    screen: () => PatientScreens.BookInstantAppointmentScreen,
    header: { title: 'profileScreen:bookInstantAppointment' },
    role: 'ROLE_PATIENT',
  },
  {
    name: 'ViewDoctorProfile',
    screen: () => CommonScreens.ViewDoctorProfileScreen,
    header: back('titles:DoctorProfile'),
  },
  {
    name: 'Instruction',
    screen: () => PatientScreens.InstructionScreen,
    header: back('AppointmentsScreen:instructions'),
  },
  {
    name: 'DoctorFilter',
    screen: () => PatientScreens.DoctorFilterScreen,
    header: back('doctorFilter:filters', {
      white: true,
      notTransparent: true,
      bgColor: COLORS.PRIMARY,
      bgRadious: SIZES.CARD_BORDER_RADIUS,
    }),
  },
  { name: 'AppointmentGeneric', screen: () => AppointmentGeneric, header: back('Menu:generic') },
  {
    name: 'clinicAppointment',
    screen: () => PatientScreens.ClinicAppointmentScreen,
    header: back('AppointmentDetails:ClinicVisit'),
  },
  {
    name: 'SearchByDoctor',
    screen: () => PatientScreens.SearchByDoctorScreen,
    header: back('AppointmentsScreen:searchByDoctor2', { onlyWhenAsked: true }),
    initialParams: { headerShown: true },
  },
  {
    name: 'SearchByClinic',
    screen: () => PatientScreens.SearchByClinicScreen,
    header: back('AppointmentsScreen:searchByClinic', { onlyWhenAsked: true }),
  },
  {
    name: 'ClinicSpeciality',
    screen: () => PatientScreens.ClinicSpecialityScreen,
    header: back('registerScreen:speciality'),
  },
  {
    name: 'BookClinicAppointment',
    screen: () => PatientScreens.BookClinicAppointmentScreen,
    header: { title: 'DoctorsListing:selectDate', onlyWhenAsked: true },
  },
  ...topUpRoutes,
]);
