import type { SocialAccount } from '@/records';
import type { Device } from '../native/Device';

/** The account that the user picks with every provider: that of Karim, who is registered with us. */
export async function socialAccount(device: Device) {
  const [karim] = (await device.askStandIn<SocialAccount[]>('/dev/social/accounts')) ?? [];
  return karim!;
}
