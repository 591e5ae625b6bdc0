import { fetchDoctorProfileAction } from '@/store/actions';
import { DoctorHomeStack } from '../stacks/DoctorHomeStack';
import { DoctorMoreStack } from '../stacks/DoctorMoreStack';
import { MyClinicStack } from '../stacks/MyClinicStack';
import { dashboardTabs } from './commonTabs';
import { Dashboard } from './Dashboard';
import type { Tab } from './Tab';

const clinicTab: Tab = {
  name: 'MyClinic',
  content: MyClinicStack,
  label: 'Appoinments:myClinic',
  icon: 'clinic',
  centre: true,
};
const tabs = dashboardTabs(DoctorHomeStack, clinicTab, DoctorMoreStack);

export const DoctorTabs = () => <Dashboard tabs={tabs} fetchProfile={fetchDoctorProfileAction} />;
