/*
 * Runs the picture dialog through its buttons with the real `choosePicture`; only the platform's
 * picker, `fetch` and the toast are stubs. Each test starts with `pick`, which prepares the stubs,
 * renders the dialog and presses "Gallery", and then checks what the buttons and callbacks do.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { pickImage } from '@/platform/imagePicker';
import type { PickResult } from '@/platform/imagePicker/types';
import { ProfileImgModal } from '.';

// Jest lifts these calls above the imports, so the dialog and this test share the same mocks.
jest.mock('@/platform/imagePicker', () => ({ pickImage: jest.fn() }));
jest.mock('@/foundation/toast/toastState', () => ({
  ...jest.requireActual('@/foundation/toast/toastState'),
  showToast: jest.fn(),
}));

const picked: PickResult = { outcome: 'picked', path: 'file:///crop.jpg' };
const handleUploadImage = jest.fn();
const onHide = jest.fn();
/**
 * The async `act` lets the promises behind a press settle, so the picture is read and the dialog
 * redrawn before the next step.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * `bytes` is what the picked file holds: undefined makes `fetch` throw, and "" gives a blob of
 * size 0.
 */
async function pick(result: PickResult, bytes: string | undefined) {
  jest.mocked(pickImage).mockResolvedValue(result);
  globalThis.fetch = jest.fn(async () => {
    if (bytes === undefined) throw new Error('No such file');
    return { blob: async () => new Blob([bytes]) } as Response;
  });
  render(<ProfileImgModal visible onHide={onHide} handleUploadImage={handleUploadImage} />);
  await press('Gallery');
}

test('a picked picture is handed over with its bytes, and "Retry" offers gallery and camera again', async () => {
  await pick(picked, 'bytes');
  await press('Upload');
  const [file] = handleUploadImage.mock.calls[0] as [File];
  // Name and type are fixed by `choosePicture`, whatever the path says; "bytes" has five one-byte
  // letters, hence size 5.
  expect([file.name, file.type, file.size]).toEqual(['photo.jpg', 'image/jpeg', 5]);

  await press('Retry');
  expect(screen.getByRole('button', { name: 'Camera' })).toBeOnTheScreen();
});

test('a touch beside the dialog does not throw the picture away', async () => {
  await pick(picked, 'bytes');
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(onHide).not.toHaveBeenCalled();
  await press('Close');
  expect(onHide).toHaveBeenCalled();
});

/**
 * One toast call with its two arguments, in the shape of `mock.calls`.
 */
const unreadable = [['error', t('Generic:unreadablePicture')]];

test.each<[string, PickResult, string | undefined, string[][]]>([
  ['the file cannot be read', picked, undefined, unreadable],
  ['the file is empty', picked, '', unreadable],
  ['the file is no picture', { outcome: 'unreadable' }, 'bytes', unreadable],
  ['the user left the picker', { outcome: 'left' }, 'bytes', []],
])('the choice between gallery and camera stays when %s', async (_, result, bytes, toasts) => {
  await pick(result, bytes);
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
  expect(screen.queryByRole('button', { name: 'Upload' })).toBeNull();
});
