import { fakeServer, json } from '@/testing/fakeServer';
import { sessionToken } from '../storage/sessionToken';
import { Endpoints } from './Endpoints';
import { uploadFileApi } from './ImageUploader';

const address = { presignedUrl: 'https://files.test/1' };

async function upload(...answers: Response[]) {
  await sessionToken.set('secret');
  const requests = fakeServer(() => answers.shift()!);
  const outcome = await uploadFileApi(new Blob(['x']), 42, Endpoints.UPLOAD_PATIENT_PROFILE_IMAGE_URL).catch(
    () => 'failed',
  );
  return { outcome, requests };
}

test('the picture goes to the address that the server gave, without our token, and is then confirmed', async () => {
  const { outcome, requests } = await upload(json(address), new Response(), json({ done: true }));
  expect(outcome).toEqual({ uploaded: true, confirmed: true });
  expect(requests.map(({ url, headers }) => [url, headers.Authorization, headers.Accept])).toEqual([
    ['https://api.test/api/patient/imageUpload', 'Bearer secret', 'application/json'],
    ['https://files.test/1', undefined, undefined],
    ['https://api.test/api/patient/imageUploadStatus?status=true&id=42', 'Bearer secret', 'application/json'],
  ]);
});

test.each([
  ['no address', [json({})]],
  ['refused bytes', [json(address), json({}, 403)]],
  ['a false confirmation', [json(address), new Response(), json(false)]],
])('an upload with %s fails, and sends nothing more', async (_, answers) => {
  const { outcome, requests } = await upload(...answers);
  expect([outcome, requests.length]).toEqual(['failed', answers.length]);
});

test('if only the answer to the confirmation is lost, the picture is sent once more', async () => {
  const round = () => [json(address), new Response()];
  const { outcome, requests } = await upload(...round(), json({}, 502), ...round(), json(true));
  expect([outcome, requests.length]).toEqual([{ uploaded: true, confirmed: true }, 6]);
});

test("an upload that outlasts its session is not confirmed in the next user's name", async () => {
  await sessionToken.set('first');
  const requests = fakeServer(async (url) => {
    if (url === address.presignedUrl) await sessionToken.set('second');
    return json(address);
  });
  await expect(
    uploadFileApi(new Blob(['x']), 42, Endpoints.UPLOAD_PATIENT_PROFILE_IMAGE_URL),
  ).rejects.toThrow();
  expect(requests).toHaveLength(2);
});
