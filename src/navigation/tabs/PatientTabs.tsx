import { globalStyles } from '@/foundation/theme';
import { PatientHomeStack } from '../stacks/PatientHomeStack';
import { PatientMoreStack } from '../stacks/PatientMoreStack';
import { bookingTab, dashboardTabs } from './commonTabs';
import { Tabs } from './Tabs';

const tabs = dashboardTabs(PatientHomeStack, bookingTab, PatientMoreStack);

export const PatientTabs = () => <Tabs tabs={tabs} barStyle={globalStyles.tabBarStyle} />;
