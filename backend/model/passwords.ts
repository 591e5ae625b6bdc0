import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

// Synchronous on purpose: no other request can slip in between an endpoint's checks and its change.
const derive = (password: string, salt: string) => scryptSync(password, salt, 32);

export function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${derive(password, salt).toString('hex')}`;
}

export function isPassword(password: string, hash: string | null) {
  const [salt, key] = hash?.split(':') ?? [];
  return !!salt && !!key && timingSafeEqual(derive(password, salt), Buffer.from(key, 'hex'));
}
