import type { Translations } from '../en';
import { accountSettings } from './accountSettings';
import { Agreement } from './Agreement';
import { Alert } from './Alert';
import { Appoinments } from './Appoinments';
import { appointmentCard } from './appointmentCard';
import { AppointmentDetails } from './AppointmentDetails';
import { appointmentFilter } from './appointmentFilter';
import { AppointmentsScreen } from './AppointmentsScreen';
import { AppointmentWizard } from './AppointmentWizard';
import { AppointmentWizardDetails } from './AppointmentWizardDetails';
import { Articles } from './Articles';
import { Availabilities } from './Availabilities';
import { availabilities } from './availabilitiesLowerCase';
import { BookAppointment } from './BookAppointment';
import { Calendar } from './Calendar';
import { calenderAvailability } from './calenderAvailability';
import { changePassword } from './changePassword';
import { changePhone } from './changePhone';
import { chat } from './chat';
import { conversations } from './conversations';
import { doctorCard } from './doctorCard';
import { doctorFilter } from './doctorFilter';
import { DoctorInstantScreen } from './DoctorInstantScreen';
import { doctorProfile } from './doctorProfile';
import { Doctors } from './Doctors';
import { DoctorsListing } from './DoctorsListing';
import { encounterScr } from './encounterScr';
import { enterCode } from './enterCode';
import { forgotPassword } from './forgotPassword';
import { Generic } from './Generic';
import { healthRecords } from './healthRecords';
import { landingScreen } from './landingScreen';
import { Language } from './Language';
import { loginScreen } from './loginScreen';
import { mainNotification } from './mainNotification';
import { mentalHealth } from './mentalHealth';
import { Menu } from './Menu';
import { myClinic } from './myClinic';
import { notificationCard } from './notificationCard';
import { notificationsScr } from './notificationsScr';
import { OnboardingWizard } from './OnboardingWizard';
import { Overlays } from './Overlays';
import { patientCard } from './patientCard';
import { privacyScreen } from './privacyScreen';
import { professionalProfile } from './professionalProfile';
import { profileScreen } from './profileScreen';
import { promoCode } from './promoCode';
import { rating } from './rating';
import { registerDetails } from './registerDetails';
import { registerScreen } from './registerScreen';
import { RegReview } from './RegReview';
import { Requisition } from './Requisition';
import { RichText } from './RichText';
import { resetPasswordScr } from './resetPasswordScr';
import { reviewRegister } from './reviewRegister';
import { Screen } from './Screen';
import { searchScreen } from './searchScreen';
import { SelectModeScreen } from './SelectModeScreen';
import { sendCodeScr } from './sendCodeScr';
import { sentry } from './sentry';
import { Settings } from './Settings';
import { settingsOptiions } from './settingsOptiions';
import { settingsScreen } from './settingsScreen';
import { systemNotificationScreen } from './systemNotificationScreen';
import { tabs } from './tabs';
import { titles } from './titles';
import { UpdateModal } from './UpdateModal';
import { userTypeModal } from './userTypeModal';
import { videoCall } from './videoCall';
import { voiceCall } from './voiceCall';
import { Wallet } from './Wallet';

export const translationsAr: Translations = {
  accountSettings,
  Agreement,
  Alert,
  Appoinments,
  appointmentCard,
  AppointmentDetails,
  appointmentFilter,
  AppointmentsScreen,
  AppointmentWizard,
  AppointmentWizardDetails,
  Articles,
  Availabilities,
  availabilities,
  BookAppointment,
  Calendar,
  calenderAvailability,
  changePassword,
  changePhone,
  chat,
  conversations,
  doctorCard,
  doctorFilter,
  DoctorInstantScreen,
  doctorProfile,
  Doctors,
  DoctorsListing,
  encounterScr,
  enterCode,
  forgotPassword,
  Generic,
  healthRecords,
  landingScreen,
  Language,
  loginScreen,
  mainNotification,
  mentalHealth,
  Menu,
  myClinic,
  notificationCard,
  notificationsScr,
  OnboardingWizard,
  Overlays,
  patientCard,
  privacyScreen,
  professionalProfile,
  profileScreen,
  promoCode,
  rating,
  registerDetails,
  registerScreen,
  RegReview,
  Requisition,
  RichText,
  resetPasswordScr,
  reviewRegister,
  Screen,
  searchScreen,
  SelectModeScreen,
  sendCodeScr,
  sentry,
  Settings,
  settingsOptiions,
  settingsScreen,
  systemNotificationScreen,
  tabs,
  titles,
  UpdateModal,
  userTypeModal,
  videoCall,
  voiceCall,
  Wallet,
};
