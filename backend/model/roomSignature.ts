import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

/** The application that the browser's build names. */
export const CHANNELS_KEY = 'local';
const secret = randomBytes(32);

/** The back end's word, for the channels service, that this connection may enter this channel as this member. */
export const sign = (socketId: string, channel: string, member: string) =>
  `${CHANNELS_KEY}:${createHmac('sha256', secret).update(`${socketId}:${channel}:${member}`).digest('hex')}`;

export function isSigned(auth: string, ...signed: Parameters<typeof sign>) {
  const [given, right] = [Buffer.from(auth), Buffer.from(sign(...signed))];
  return given.length === right.length && timingSafeEqual(given, right);
}
