/*
 * Connects the certificate list to navigation: a change hands the certificate to the next screen
 * as `data`.
 */
import type { ScreenProps } from '@/foundation/routes';
import { Certification } from './Certification';

export const CertificationsScreen = ({ navigation }: ScreenProps<'CertificationsScreen'>) => (
  <Certification
    onAdd={() => navigation.navigate('AddCertificationScreen')}
    onUpdate={(data) => navigation.navigate('UpdateCertificationsScreen', { data })}
  />
);
