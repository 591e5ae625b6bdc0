import { alert } from '@/platform/alert';
import { openLink } from '@/platform/links';
import { ServiceConfig } from '../config/ServiceConfig';

export async function openStorePage(ifNotOpened = 'Please check for Google Play Store') {
  if (!(await openLink(ServiceConfig.STORE_LINK))) alert(ifNotOpened);
}
