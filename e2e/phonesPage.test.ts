import assert from 'node:assert/strict';
import { phonesPage } from '../scripts/phonesPage';
import { journey } from './support/journey';

journey(
  'the page of `npm start` shows two phones side by side, each with a storage of its own',
  async ({ openPhone, backend }) => {
    const { page } = await openPhone({ width: 1400 });
    await page.setContent(phonesPage(`${backend.url}/`));
    const [patient, doctor] = [page.getByTitle("The patient's phone"), page.getByTitle("The doctor's phone")];
    const [left, right] = [(await patient.boundingBox())!, (await doctor.boundingBox())!];
    assert.ok(left.y === right.y && left.width < 430);

    await patient.contentFrame().getByRole('button', { name: 'Skip' }).click();
    await patient.contentFrame().getByRole('button', { name: 'English' }).click();
    await patient.contentFrame().getByRole('tablist').waitFor();
    await doctor.contentFrame().getByRole('button', { name: 'Skip' }).waitFor();
    assert.deepEqual(
      await page.evaluate("[localStorage['patient:app:lang'], localStorage['doctor:app:lang']]"),
      ['en', undefined],
    );
  },
  { languages: ['en'] },
);
