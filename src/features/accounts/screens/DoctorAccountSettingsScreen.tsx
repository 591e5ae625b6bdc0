/** Both roles have the same account settings. */
export { PatientAccountSettingsScreen as DoctorAccountSettingsScreen } from './PatientAccountSettingsScreen';
