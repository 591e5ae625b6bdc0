import { Hono, type Context } from 'hono';
import type { Done, LangKey } from '@/records';
import type { Person, State } from '../model/State';

export interface Env {
  Variables: {
    state: State;
    /** Undefined for a guest, and for a token that is not valid. */
    caller?: Person;
    language: LangKey;
  };
}

export type Call = Context<Env>;

type Access = Record<string, 'anybody' | 'signed in' | 'patient' | 'doctor'>;

/**
 * `access` says whom each endpoint under /api is for. It guards nothing: a test checks that the handlers do. Write
 * paths without double or closing slashes: `createApp` takes them out of each request.
 */
export const resource = (access: Access = {}) => Object.assign(new Hono<Env>(), { access });

export const DONE: Done = { done: true };
