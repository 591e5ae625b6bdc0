/*
 * Shows a menu that leads to the doctor's primary specialities, secondary ones and certificates.
 */
import { RouteMenu } from '@/components/RouteMenu';
import type { Navigation } from '@/foundation/routes';

/**
 * `as const` keeps each route a literal type, so `navigate` can check it against the known routes.
 */
const rows = [
  { icon: 'stethoscope', label: 'professionalProfile:primarySpecialities', route: 'PrimarySpeciality' },
  { icon: 'heartPulse', label: 'professionalProfile:secondarySpeciality', route: 'SubSpecialityScreen' },
  { icon: 'certificate', label: 'professionalProfile:certifications', route: 'CertificationsScreen' },
] as const;

export const ProfessionalProfileOptions = ({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) => (
  <RouteMenu onOpen={(route) => navigation.navigate(route)} rows={rows} />
);
