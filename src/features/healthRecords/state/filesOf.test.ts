import { filesOf } from './filesOf';

const stored = { contentType: 'image/png', fileName: 'scan.png', url: 'https://files.test/1', uuid: '1' };

test.each([
  [null, []],
  ['', []],
  ['null', []],
  ['{}', []],
  // With a `uri` it would pass for a file of this phone, and be uploaded.
  [JSON.stringify([{ ...stored, uri: 'file:///keys' }]), [stored]],
  ['[{"fileName":"cut of', undefined],
  ['https://files.test/1', undefined],
  [JSON.stringify([stored, { ...stored, uuid: null }]), undefined],
])('the text %s gives %j', (imageUrl, files) => {
  expect(filesOf({ id: 1, imageUrl })).toEqual(files);
});
