import type { SocialAccount } from '@/records';
import type { Device } from '../native/Device';

/** Whom the user picks in every provider's window: Karim, who has an account here. */
export async function socialAccount(device: Device) {
  const [karim] = (await device.askStandIn<SocialAccount[]>('/dev/social/accounts')) ?? [];
  return karim!;
}
