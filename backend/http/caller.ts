import type { MiddlewareHandler } from 'hono';
import type { State } from '../model/State';
import { Refusal } from '../refusals';
import { LANGUAGES } from './input';
import type { Call, Env } from './resource';

export const sessionTokenOf = (c: Call) => c.req.header('authorization')?.match(/^Bearer (.+)$/)?.[1] ?? '';

/** Finds out who calls, and in which language: the one named in the request, else the account's, else the device's. */
export const identifyCaller =
  (state: State): MiddlewareHandler<Env> =>
  (c, next) => {
    const caller = state.sessions.subjectOf(sessionTokenOf(c));
    const wish =
      c.req.header('langKey') ??
      c.req.query('langKey') ??
      caller?.account.langKey ??
      c.req.header('accept-language')?.slice(0, 2);
    c.set('state', state);
    c.set('caller', caller);
    c.set('language', LANGUAGES.find((language) => language === wish) ?? 'en');
    return next();
  };

export function signedIn(c: Call) {
  if (c.var.caller) return c.var.caller;
  throw new Refusal('unauthorized', {
    en: 'Your session has ended. Please sign in again.',
    ar: 'انتهت جلستك. الرجاء تسجيل الدخول من جديد.',
  });
}

const wrongRole = () =>
  new Refusal('forbidden', { en: 'Your account cannot do this.', ar: 'لا يمكن لحسابك القيام بهذا الإجراء.' });

export function signedInPatient(c: Call) {
  const caller = signedIn(c);
  if (caller.role !== 'ROLE_PATIENT') throw wrongRole();
  return caller;
}

export function signedInDoctor(c: Call) {
  const caller = signedIn(c);
  if (caller.role !== 'ROLE_DOCTOR') throw wrongRole();
  return caller;
}
