/** The doctor's views. */
export { MoreDoctor } from '@/features/home/components/MoreMenu';
export { DoctorSettings as Settings } from '@/features/accounts/screens/Settings';
