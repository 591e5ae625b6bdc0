/*
 * Opens the certificate form on the route's certificate. The key starts a fresh form for another
 * one.
 */
import type { ScreenProps } from '@/foundation/routes';
import { CertificationForm } from './CertificationForm';

export const UpdateCertificationsScreen = ({
  route: { params },
}: ScreenProps<'UpdateCertificationsScreen'>) => (
  <CertificationForm key={params.data.id} certificate={params.data} />
);
