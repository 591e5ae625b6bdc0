/** Prints how many modules Android's release bundle has run when the landing page shows. It asserts nothing. */
import { startBackend } from '../../backend/startBackend';
import { PlayedPhone } from '../../e2e/phones/PlayedPhone';
import { storageFor } from '../../e2e/support/storageFor';

async function countModules() {
  const backend = await startBackend();
  const phone = new PlayedPhone({
    os: 'android',
    language: 'ar',
    backendUrl: backend.url,
    storage: await storageFor(backend, 'ar', {}),
    release: true,
  });
  phone.app.start();
  await phone.see('landingScreen:caringForYou');
  const { hasRun, defined } = phone.app.bundle;
  console.log(`on a phone    ${hasRun.size} of ${defined.size} modules have run at the landing page`);
  await backend.close();
}

countModules();
