import { filesOf } from './filesOf';

const stored = { contentType: 'image/png', fileName: 'scan.png', url: 'https://files.test/1', uuid: '1' };

test.each([
  [null, []],
  ['', []],
  ['null', []],
  ['{}', []],
  // With its `uri` the file would pass for one that was picked on this phone, and be uploaded.
  [JSON.stringify([{ ...stored, uri: 'file:///keys' }]), [stored]],
  ['[{"fileName":"cut of', undefined],
  ['https://files.test/1', undefined],
  [JSON.stringify([stored, { ...stored, uuid: null }]), undefined],
])('a record whose `imageUrl` is %s has the files %j', (imageUrl, files) => {
  expect(filesOf({ id: 1, imageUrl })).toEqual(files);
});
