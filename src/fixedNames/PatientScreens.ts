export { SelectTimeScreen } from '@/features/booking/fixedNames/SelectTimeScreen';
export * from '@/navigation/screens/PatientScreens';
