import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

/** The key by which the app in the browser names itself to the channels service. */
export const CHANNELS_KEY = 'local';
const secret = randomBytes(32);

/** Confirms to the channels service that this connection may enter this channel as this member. */
export const sign = (socketId: string, channel: string, member: string) =>
  `${CHANNELS_KEY}:${createHmac('sha256', secret).update(`${socketId}:${channel}:${member}`).digest('hex')}`;

export function isSigned(auth: string, ...signed: Parameters<typeof sign>) {
  const [given, right] = [Buffer.from(auth), Buffer.from(sign(...signed))];
  return given.length === right.length && timingSafeEqual(given, right);
}
