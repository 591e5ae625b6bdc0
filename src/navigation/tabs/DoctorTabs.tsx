import { globalStyles } from '@/foundation/theme';
import { DoctorHomeStack } from '../stacks/DoctorHomeStack';
import { DoctorMoreStack } from '../stacks/DoctorMoreStack';
import { MyClinicStack } from '../stacks/MyClinicStack';
import { dashboardTabs } from './commonTabs';
import type { Tab } from './Tab';
import { Tabs } from './Tabs';

const clinicTab: Tab = {
  name: 'MyClinic',
  content: MyClinicStack,
  label: 'Appoinments:myClinic',
  icon: 'clinic',
  centre: true,
};
const tabs = dashboardTabs(DoctorHomeStack, clinicTab, DoctorMoreStack);

export const DoctorTabs = () => <Tabs tabs={tabs} barStyle={globalStyles.tabBarStyle} />;
