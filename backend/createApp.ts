import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import type { ErrorBody } from '@/records';
import { identifyCaller } from './http/caller';
import { isLocal } from './http/isLocal';
import { meagre } from './http/meagre';
import type { Call, Env } from './http/resource';
import type { State } from './model/State';
import { foreignPage, invalid, notFound, Refusal } from './refusals';
import * as resources from './resourceList';

const MAX_BODY_BYTES = 20 * 1024 * 1024;

/** Some of the app's addresses have needless slashes, and would match no endpoint with them. */
const withoutOddSlashes = (request: Request) =>
  `/${new URL(request.url).pathname.split('/').filter(Boolean).join('/')}`;

const refuse = (c: Call, { code, sentence, status, httpStatus }: Refusal) =>
  c.json<ErrorBody>({ error: code, message: sentence[c.var.language], status }, httpStatus);

export function createApp(state: State, pageDirectory?: string) {
  const app = new Hono<Env>({ getPath: withoutOddSlashes });
  app.use(
    identifyCaller(state),
    meagre,
    (c, next) => {
      if (isLocal({ host: new URL(c.req.url).host, origin: c.req.header('origin') })) return next();
      throw foreignPage();
    },
    cors({
      origin: (origin) => origin,
      credentials: true,
      allowHeaders: ['authorization', 'content-type', 'langkey', 'accept'],
      allowMethods: ['GET', 'POST', 'PUT', 'DELETE'],
      // The app corrects its clock by this header.
      exposeHeaders: ['date'],
    }),
    bodyLimit({
      maxSize: MAX_BODY_BYTES,
      onError: (c) => refuse(c, invalid('This is larger than 20 MB.', 'الحجم أكبر من 20 ميغابايت.')),
    }),
  );
  for (const resource of Object.values(resources)) app.route('/', resource);
  app.get('/art/*', serveStatic({ root: __dirname }));
  if (pageDirectory) app.get('*', serveStatic({ root: pageDirectory }));

  app.notFound((c) => refuse(c, notFound()));
  app.onError((error, c) => {
    if (error instanceof Refusal) return refuse(c, error);
    console.error(error);
    return refuse(c, new Refusal('server_error', { en: 'Something went wrong.', ar: 'حدث خطأ ما.' }));
  });
  return app;
}
