export { AppointmentListingSkeleton } from './AppointmentListingSkeleton';
export { ClinicCardSkeleton } from '../CardSkeletons/ClinicCardSkeleton';
export { ProfileSkeleton } from './ProfileSkeleton';
export { SpecialitySkeleton } from '../CardSkeletons/SpecialitySkeleton';
