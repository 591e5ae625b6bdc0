import { randomBytes } from 'node:crypto';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

/** The token is shaped as a JWT, so that the app can read its claims. Its last part cannot be guessed. */
export function writeToken(claims: object, life: number) {
  const iat = Math.floor(Date.now() / 1000);
  const payload = encode({ ...claims, iat, exp: iat + life / 1000 });
  return `${encode({ typ: 'JWT' })}.${payload}.${randomBytes(32).toString('base64url')}`;
}

/** Tokens of one kind. We look a token up as a whole and never trust its claims, which anybody could forge. */
export class Tokens<Subject> {
  private readonly issued = new Map<string, { subject: Subject; expiresAt: number }>();

  issue(subject: Subject, life: number, claims: object = {}) {
    const token = writeToken(claims, life);
    this.issued.set(token, { subject, expiresAt: Date.now() + life });
    return token;
  }

  all() {
    return [...this.issued];
  }

  restore(token: string, subject: Subject, expiresAt: number) {
    this.issued.set(token, { subject, expiresAt });
  }

  subjectOf(token: string) {
    const entry = this.issued.get(token);
    return entry && entry.expiresAt > Date.now() ? entry.subject : undefined;
  }

  end(token: string) {
    this.issued.delete(token);
  }

  endAllOf(subject: Subject) {
    for (const [token, entry] of this.issued) if (entry.subject === subject) this.end(token);
  }
}
