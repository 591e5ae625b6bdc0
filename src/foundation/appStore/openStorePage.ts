import { alert } from '@/platform/alert';
import { openLink } from '@/platform/links';
import { ServiceConfig } from '../config/ServiceConfig';

export async function openStorePage() {
  if (!(await openLink(ServiceConfig.STORE_LINK))) alert('Please check for Google Play Store');
}
