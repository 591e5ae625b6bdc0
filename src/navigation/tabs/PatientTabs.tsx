import { fetchPatientProfileAction } from '@/store/actions';
import { PatientHomeStack } from '../stacks/PatientHomeStack';
import { PatientMoreStack } from '../stacks/PatientMoreStack';
import { bookingTab, dashboardTabs } from './commonTabs';
import { Dashboard } from './Dashboard';

const tabs = dashboardTabs(PatientHomeStack, bookingTab, PatientMoreStack);

export const PatientTabs = () => <Dashboard tabs={tabs} fetchProfile={fetchPatientProfileAction} />;
