import type { Action } from 'redux';
import { keepDraft } from '@/foundation/forms/DraftsReducer';
import { t } from '@/foundation/i18n';
import { storedMeanwhile, type Outcome } from '@/foundation/request';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { RecordOf } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { healthRecordsCreators as creators } from '../fixedNames/creators';
import { bloodDonor } from '../state/bloodDonor';
import { ownRecords } from '../state/ownRecords';
import { genericActions, procedureActions, reportActions } from '../state/recordActions';
import type { RecordFile, RecordSaveRequest } from '../state/types';
import { recordsOfAppointment } from '../state/recordsOfAppointment';

jest.mock('@/platform/documentPicker', () => ({
  documentPicker: {
    contentOf: async ({ uri }: { uri: string }) => uri || Promise.reject(new Error('The file is gone')),
    sizeOf: async ({ uri }: { uri: string }) => uri.length,
  },
}));

const data = { issuedBy: 'A clinic', comments: 'All well', dateIssued: '01-02-2020' };
const picked = (name: string) => ({ name, type: 'image/png', uri: `bytes of ${name}` });
const stored = { fileName: 'old', contentType: 'image/png', url: 'https://files.test/old', uuid: 'u' };
const filesData = [picked('a'), picked('b')];
const addresses = [{ url: 'https://files.test/1' }, { url: 'https://files.test/2' }];
const silence = () => Promise.reject(new TypeError('Failed to fetch'));

const POST = 'POST /api/medicalReport/';
const PUT = 'PUT /api/medicalReport/';
const LIST = 'GET /api/medicalReport/';
const ASK = 'PUT /api/medicalReport/imageUploadMultiple/?entityId=7';
const CONFIRM = 'PUT /api/medicalReport/imageUploadStatus?status=true&id=7';
const REPLACE = 'PUT /api/medicalReport//updateUrls/7';

type Answers = Record<string, () => Response | Promise<Response>>;
const WELL: Answers = {
  [POST]: () => json({ id: 7 }),
  [PUT]: () => json({ id: 7 }),
  [ASK]: () => json(addresses),
  [REPLACE]: () => json(addresses),
};

let store: ReturnType<typeof createStore>;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
  store = createStore();
});

async function run(action: Action, answers: Answers = {}) {
  const lineOf = (url: string, method = 'GET') => `${method} ${url.replace(/^https:..[^/]+/, '')}`;
  const requests = fakeServer(
    (url, { method }) => ({ ...WELL, ...answers })[lineOf(url, method)]?.() ?? json([]),
  );
  const outcome = await new Promise<Outcome<unknown>>((onEnd) =>
    store.dispatch({ ...action, meta: { onEnd } }),
  );
  await settle();
  return {
    ...(outcome as { ok: boolean; failure?: unknown }),
    requests,
    sent: requests.map(({ url, method }) => lineOf(url, method)),
  };
}

const add = (more?: object) => reportActions.add.request({ data, filesData, draftKey: 'one', ...more });

test('an add sends the record, then each file without the token, then the confirmation', async () => {
  const { ok, sent, requests } = await run(add());
  expect([ok, sent]).toEqual([true, [POST, ASK, 'PUT /1', 'PUT /2', CONFIRM]]);
  expect(requests[3]).toMatchObject({ body: 'bytes of b' });
  expect(requests[3]!.headers).toEqual({ 'Content-Type': 'image/png' });
});

test.each<[string, Answers, madeId: number | undefined]>([
  ['a reply without an id', { [POST]: () => json({}) }, undefined],
  ['too few addresses', { [ASK]: () => json(addresses.slice(1)) }, 7],
  ['no list of addresses', { [ASK]: () => json(null) }, 7],
  ['a file that is refused', { 'PUT /2': () => json({}, 403) }, 7],
  ['a web page for a confirmation', { [CONFIRM]: () => new Response('<html>') }, 7],
])('an add with %s fails, and the lists are due to be read again', async (_, answers, madeId) => {
  const outcome = await run(add(), answers);
  expect(outcome).toMatchObject({ ok: false, failure: madeId ? { madeId } : {} });
  expect(store.getState().FetchPatientHealthRecordsReducer.patientDataProgress.outdated).toBe('due');
});

describe('a retry after the record was made', () => {
  const answers = { [LIST]: () => json([{ ...data, id: 7, patientId: 3 }]) };

  test('removes the files of the earlier try before it sends them again', async () => {
    const { ok, sent, requests } = await run(add({ madeId: 7 }), answers);
    expect([ok, sent]).toEqual([true, [LIST, REPLACE, ASK, 'PUT /1', 'PUT /2', CONFIRM]]);
    expect(requests[1]!.body).toBe('[]');
  });

  test('keeps the files that another phone has attached meanwhile, though its own come back slowly and renamed', async () => {
    jest.useFakeTimers();
    const arrived = { ...stored, fileName: '7-1.png', url: 'https://files.test/arrived', uuid: 'arrived' };
    const afterAMinute = () =>
      new Promise((resolve) => setTimeout(() => resolve(new Blob(['bytes of a'])), 60_000));
    const retry = run(add({ madeId: 7 }), {
      [LIST]: () => json([{ ...data, id: 7, imageUrl: JSON.stringify([stored, arrived]) }]),
      'GET /arrived': () => Object.assign(new Response(), { blob: afterAMinute }),
    });
    await jest.advanceTimersByTimeAsync(61_000);
    jest.useRealTimers();
    const { requests } = await retry;
    const replaced = requests.find(({ url }) => url.includes('updateUrls'));
    expect(JSON.parse(String(replaced!.body))).toMatchObject([{ uuid: 'u' }]);
  });

  test('leaves a list of stored files alone that it cannot read, and adds its own files to it', async () => {
    const unreadable = { ...data, id: 7, imageUrl: '[{"fileName":"scan' };
    const { ok, sent } = await run(add({ madeId: 7 }), { [LIST]: () => json([unreadable]) });
    expect([ok, sent]).toEqual([true, [LIST, ASK, 'PUT /1', 'PUT /2', CONFIRM]]);
  });

  test('sends what was changed in the form, and names the same patient', async () => {
    const changed = { ...data, comments: 'Changed' };
    const { requests } = await run(add({ madeId: 7, data: changed }), answers);
    expect(JSON.parse(requests[1]!.body as string)).toEqual({ ...changed, id: 7, patientId: 3 });
  });

  test('makes the record anew if it has been deleted since', async () => {
    const { ok, sent } = await run(add({ madeId: 6 }), answers);
    expect([ok, sent]).toEqual([true, [LIST, POST, ASK, 'PUT /1', 'PUT /2', CONFIRM]]);
  });
});

describe('after a lost answer', () => {
  const lost = { [POST]: silence, [LIST]: silence };
  const made = { ...data, id: 7, imageUrl: '[]' };

  test('the record is found again, and an older record with the same words is not taken for it', async () => {
    const older = { ...made, id: 3 };
    await run(ownRecords.request(), { [LIST]: () => json([older]) });
    const { ok, sent } = await run(add(), { ...lost, [LIST]: () => json([older, made]) });
    expect([ok, sent]).toEqual([true, [POST, LIST, ASK, 'PUT /1', 'PUT /2', CONFIRM]]);
  });

  const FILES = [ASK, 'PUT /1', 'PUT /2', CONFIRM];
  const corrected = { data: { ...data, comments: 'Corrected' } };
  const told = { ok: false, failure: { message: t('Generic:addedByEarlierTry') } };
  test.each<[string, object, boolean, object[]]>([
    [
      'is found by the next save, which then sends the files',
      {},
      false,
      [{ ok: true, sent: [LIST, LIST, REPLACE, ...FILES] }],
    ],
    [
      'is left alone if the form was corrected since: the next save says so, and only the one after it adds another',
      corrected,
      false,
      [
        { ...told, sent: [LIST] },
        { ok: true, sent: [POST, ...FILES] },
      ],
    ],
    ['is left alone once its form was discarded', {}, true, [{ ok: true, sent: [POST, ...FILES] }]],
  ])('the record %s', async (_, changes, isDiscarded, outcomes) => {
    expect((await run(add(), lost)).ok).toBe(false);
    if (isDiscarded) store.dispatch(keepDraft({ key: 'one' }));
    for (const outcome of outcomes)
      expect(await run(add(changes), { [LIST]: () => json([made]) })).toMatchObject(outcome);
  });

  test('the next save finds the record by its id if an upload went unanswered, and keeps what was corrected in it since', async () => {
    await run(add(), { 'PUT /1': silence });
    for (const words of [{}, corrected]) {
      const { ok, sent } = await run(add(words), { [LIST]: () => json([{ ...made, ...corrected.data }]) });
      expect([ok, sent]).toEqual([true, [LIST, LIST, REPLACE, ...FILES]]);
    }
  });
});

describe('an update', () => {
  const opened = { ...data, id: 7, imageUrl: JSON.stringify([stored]) } as RecordOf<'medicalReport'>;
  const update = (
    changes: object,
    files: RecordFile[] | undefined,
    now: object = opened,
    answers?: Answers,
    tried?: RecordSaveRequest<'medicalReport'>['tried'],
  ) =>
    run(
      reportActions.update.request({
        data: { ...data, id: 7, ...changes },
        opened,
        was: data,
        filesData: files,
        tried,
      }),
      {
        [LIST]: () => json([now]),
        ...answers,
      },
    );

  test.each([
    ['with unchanged files sends the record alone', [stored], { ok: true, sent: [LIST, PUT] }],
    ['with an unreadable list of files sends the record alone', undefined, { ok: true, sent: [LIST, PUT] }],
    [
      'uploads no file unless the server gives an address for each',
      [...filesData, picked('c')],
      { ok: false, sent: [LIST, PUT, REPLACE] },
    ],
    [
      'with a file that is gone from the phone fails and names the file',
      [{ ...picked('a'), uri: '' }],
      { ok: false, failure: { unreadableFile: 'a' } },
    ],
  ])('%s', async (_, files, outcome) => {
    expect(await update({}, files)).toMatchObject(outcome);
  });

  test.each([
    ['the removal of a file', [], true],
    ['a new file', [picked('a')], false],
  ])('says so if it has stored the record but not %s', async (_, files, keepsRemoved) => {
    const { failure } = await update({}, files, opened, { [REPLACE]: () => json({}, 403) });
    expect(failure).toMatchObject({ madeId: 7, keepsRemoved });
  });

  test('after a try without an answer doubles no file, keeps those of another phone, and can restore the earlier text', async () => {
    const tried = [{ data: { ...data, comments: 'Take 10' }, filesData: [stored, ...filesData] }];
    const [arrived, other] = ['arrived', 'other'].map((uuid) => ({
      ...stored,
      fileName: 'a',
      url: `https://files.test/${uuid}`,
      uuid,
    }));
    const now = { ...opened, comments: 'Take 10', imageUrl: JSON.stringify([stored, arrived, other]) };
    const answers = {
      'GET /arrived': () => new Response('bytes of a'),
      'GET /other': () => new Response('other bytes of a'),
    };
    const { requests } = await update({}, [stored, ...filesData], now, answers, tried);
    const [record, files] = requests
      .filter(({ method, url }) => method === 'PUT' && url.includes('/api/'))
      .map(({ body }) => JSON.parse(String(body)) as unknown);
    expect(record).toMatchObject({ comments: data.comments });
    expect(files).toMatchObject([
      { uuid: 'u' },
      { uuid: 'other' },
      { fileName: 'a', uuid: null },
      { fileName: 'b', uuid: null },
    ]);
  });

  test('changes only what was edited, and keeps a file that another phone has attached', async () => {
    const other = { ...stored, uuid: 'other' };
    const now = { ...opened, issuedBy: 'Corrected elsewhere', imageUrl: JSON.stringify([stored, other]) };
    const { requests } = await update({ comments: 'Better' }, [stored, picked('a')], now);
    const [record, files] = requests.slice(1, 3).map(({ body }) => JSON.parse(String(body)));
    expect(record).toEqual({ ...data, id: 7, issuedBy: 'Corrected elsewhere', comments: 'Better' });
    expect(files).toMatchObject([{ uuid: 'u' }, { uuid: 'other' }, { fileName: 'a' }]);
  });

  test('is not sent over a text that has changed elsewhere, and reports what the server holds', async () => {
    const now = { ...opened, comments: 'No penicillin' };
    const { ok, failure, sent } = await update({ comments: 'Better' }, undefined, now);
    expect([ok, sent, storedMeanwhile(failure)]).toEqual([false, [LIST], now]);
  });

  test('is sent over a text that its own earlier try has stored, though no answer came', async () => {
    const tried = [{ data: { ...data, comments: 'Better' } }];
    const now = { ...opened, comments: 'Better' };
    const { ok } = await update({ comments: 'Better, and well' }, undefined, now, {}, tried);
    expect(ok).toBe(true);
  });

  test.each([
    ['succeeds if the server holds it', { comments: 'Better' }, true],
    ['fails if the server does not hold it', {}, false],
  ])('without an answer %s', async (_, changes, isDone) => {
    const answers = [opened, { ...opened, ...changes }].map((record) => () => json([record]));
    const outcome = await update({ comments: 'Better' }, undefined, opened, {
      [LIST]: () => answers.shift()!(),
      [PUT]: silence,
    });
    expect(outcome.ok).toBe(isDone);
  });
});

test('after a lost answer a changed choice is recognised by its id, though its old text was sent with it', async () => {
  const opened = { id: 7, name: {}, location: {}, type: { id: 1, text: 'Surgery' } };
  const chosen = { ...opened, type: { id: 3, text: 'Surgery' } };
  const reads = [opened, { ...opened, type: { id: 3, text: 'Dental' } }].map(
    (record) => () => json([record]),
  );
  const request = { data: chosen, opened: opened as RecordOf<'procedures'>, was: opened };
  const { ok } = await run(procedureActions.update.request(request), {
    'GET /api/procedure/': () => reads.shift()!(),
    'PUT /api/procedure/': silence,
  });
  expect(ok).toBe(true);
});

test("after a generic record is deleted, its appointment's records are due to be read again", async () => {
  await run(recordsOfAppointment.request(1004));
  const { sent } = await run(genericActions.remove.request(7));
  expect(sent).toEqual(['DELETE /api/genericHealthRecord//7']);
  const held = store.getState().PatientGenericHealthRecordsByAppointmentIdReducer;
  expect(held.patientGenericHealthRecordsProgress).toMatchObject({ about: '1004', outdated: 'due' });
});

test('the creators with fixed names send a condition as it is, and delete a generic record by its id', async () => {
  const condition = { name: 'Asthma' } as Parameters<typeof creators.addPatientConditionAction>[0];
  const { requests } = await run(creators.addPatientConditionAction(condition));
  expect(JSON.parse(requests[0]!.body as string)).toEqual(condition);
  const removal = creators.deletePatientGenericHealthRecordAction({ id: 7, appointmentId: 1004 });
  expect((await run(removal)).sent).toEqual(['DELETE /api/genericHealthRecord//7']);
});

test('the profile is read again after the blood-donor status has changed', async () => {
  const { sent } = await run(bloodDonor.request(false));
  expect(sent).toEqual(['PUT /api/patient/bloodDonor/false', 'GET /api/patient/profile/']);
});
