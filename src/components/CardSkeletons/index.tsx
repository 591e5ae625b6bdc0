export { AppointmentListingSkeleton } from './AppointmentListingSkeleton';
export { ClinicCardSkeleton } from './ClinicCardSkeleton';
export { ProfileSkeleton } from './ProfileSkeleton';
export { SpecialitySkeleton } from './SpecialitySkeleton';
