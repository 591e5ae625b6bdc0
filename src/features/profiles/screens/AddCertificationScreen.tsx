/*
 * Opens the certificate form without a certificate, so it adds one.
 */
import { CertificationForm } from './CertificationForm';

export const AddCertificationScreen = () => <CertificationForm />;
