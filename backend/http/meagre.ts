import type { MiddlewareHandler } from 'hono';
import type { InstantStatus } from '@/records';
import { PROMISED_ANSWERS } from './promisedAnswers';
import { DONE, type Env } from './resource';

/** A request with this header gets its whole answer, so that a test can see what the server really holds. */
export const WHOLE_ANSWERS = 'x-whole-answers';

interface Member {
  marks: string;
  members?: Members;
}
type Members = Map<string, Member>;

function parse(text: string): Members {
  const tokens = text.match(/\w+[?#~*!]*|[{}]/g) ?? [];
  const read = (): Members => {
    const members: Members = new Map();
    for (let token = tokens.shift(); token && token !== '}'; token = tokens.shift()) {
      const [, name = '', marks = ''] = /^(\w+)(.*)$/.exec(token) ?? [];
      const isRecord = tokens[0] === '{' && tokens.shift();
      members.set(name, { marks, members: isRecord ? read() : undefined });
    }
    return members;
  };
  return read();
}
const PROMISED = PROMISED_ANSWERS.map(([address, members]) => [address, parse(members)] as const);

function meagreMember(value: unknown, { marks, members }: Member): unknown {
  if (marks === '~?') return '';
  if (value === null) return undefined;
  if (Array.isArray(value) && value.length === 0 && marks !== '!') return undefined;
  if (marks === '#') return String(value);
  if (!members || !value) return value;
  if (marks === '~') return JSON.stringify(meagreRecord(JSON.parse(String(value)), members));
  return meagreRecord(value, members);
}

function meagreRecord(value: unknown, members: Members): unknown {
  if (Array.isArray(value)) return value.map((entry) => meagreRecord(entry, members));
  if (typeof value !== 'object' || !value) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, each]) => {
      const member = members.get(name);
      const left = member && meagreMember(each, member);
      return left === undefined ? [] : [[name, left]];
    }),
  );
}

const STARTED: InstantStatus = 104;

/** Another server may give a patient in an instant room his appointment only when the consultation starts. */
function withoutEarlyAppointment(stay: object & { status?: number; appointmentId?: number }) {
  const { appointmentId, ...rest } = stay;
  return Number(stay.status) < STARTED ? rest : stay;
}

/** If `state.isMeagre`, keeps only the members that `PROMISED_ANSWERS` lists, and empties the answers of most writes. */
export const meagre: MiddlewareHandler<Env> = async (c, next) => {
  await next();
  const { res } = c;
  if (!c.var.state.isMeagre || c.req.header(WHOLE_ANSWERS) || !res.ok) return;
  if (!res.headers.get('content-type')?.includes('json')) return;
  const address = `${c.req.method} ${c.req.path}`;
  const members = PROMISED.find(([each]) => each.test(address))?.[1];
  const text = await res.clone().text();
  if (!text) return;
  const whole: unknown = JSON.parse(text);
  if (JSON.stringify(whole) === JSON.stringify(DONE)) {
    // When the app confirms an upload, it treats an empty answer as a failure.
    if (!address.includes('imageUpload')) c.res = new Response('', res);
    return;
  }
  if (!members) return;
  const left = meagreRecord(whole, members) as object;
  c.res = new Response(
    JSON.stringify(address.endsWith('getPatientData') ? withoutEarlyAppointment(left) : left),
    res,
  );
};

/** An event of an instant room as another server may send it: ids are text, and `reviewStatus` has no appointment. */
export function meagreEvent(event: string, message: unknown): unknown {
  if (typeof message !== 'object' || !message) return message;
  return Object.fromEntries(
    Object.entries(message).flatMap(([name, value]) => {
      if (event === 'reviewStatus' && name === 'appointmentId') return [];
      return [[name, /id$/i.test(name) && value !== null ? String(value) : value]];
    }),
  );
}
