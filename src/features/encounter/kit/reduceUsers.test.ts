/*
 * Runs lists of actions through reduceUsers, from the state of a fresh call, and compares who ends
 * up in the main view and in the strip. Each state is written as one short line, so a row of the
 * table reads as a result and the actions that led to it.
 */
import { initialUsers, reduceUsers } from './reduceUsers';
import type { KitAction, RtcUser } from './types';

/**
 * Sound and picture are on unless the flags say otherwise.
 */
const user = (uid: RtcUser['uid'], flags: Partial<RtcUser> = {}) => ({
  uid,
  audio: true,
  video: true,
  ...flags,
});
const arrive = (uid: number): KitAction => ({ type: 'UserJoined', value: [uid] });
const go = (uid: number): KitAction => ({ type: 'UserOffline', value: [uid] });
const speak = (uid: number): KitAction => ({ type: 'ActiveSpeaker', value: [uid] });
const swap = (uid: RtcUser['uid']): KitAction => ({ type: 'SwapVideo', value: [user(uid)] });
const leave: KitAction = { type: 'LeaveChannel', value: [] };

/**
 * Writes down the main view, then the thumbnails. "-a" marks those whose sound is off, "-v" those without a picture.
 */
function after(...actions: KitAction[]) {
  // Each action works on the state the one before it left, so their order matters.
  const { max, min } = actions.reduce(reduceUsers, initialUsers({ appId: '', channel: '' }));
  // User 7 with his sound off becomes "7-a", and with both off "7-a-v".
  const write = ({ uid, audio, video }: RtcUser) => `${uid}${audio ? '' : '-a'}${video ? '' : '-v'}`;
  return [max, min].map((users) => users.map(write).join(' ')).join(' | ');
}

// The first to arrive takes the main view, and later ones join the strip. A second arrival of the
// same user, or an action on an unknown one such as 11, changes nothing. When a swap empties the
// main view, another user goes to the end of the strip, but the own picture to its front: "7 |
// local 9" becomes "local | 9 7", and then "9 | local 7".
test.each<[string, KitAction[]]>([
  ['local | ', []],
  ['7 | local', [arrive(7), arrive(7)]],
  ['7 | local 9', [arrive(7), arrive(9)]],
  ['9 | local', [arrive(7), arrive(9), go(7)]],
  ['7 | local', [arrive(7), arrive(9), go(9), go(11)]],
  ['local | ', [arrive(7), go(7)]],
  ['local | 9 7', [arrive(7), arrive(9), swap('local')]],
  ['9 | local 7', [arrive(7), arrive(9), swap('local'), swap(9)]],
  ['9 | local 7', [arrive(7), arrive(9), speak(9), speak(9), speak(11), swap(11)]],
  ['local | ', [arrive(7), arrive(9), leave]],
  // A muted user is still muted after coming back, on either side.
  [
    '7-a | local-v',
    [
      arrive(7),
      { type: 'UserMuteRemoteAudio', value: [user(7), true] },
      { type: 'LocalMuteVideo', value: [true] },
      go(7),
      leave,
      arrive(7),
    ],
  ],
  [
    '7-v | local-a',
    [
      { type: 'LocalMuteAudio', value: [true] },
      arrive(7),
      { type: 'UserMuteRemoteVideo', value: [user(7), true] },
      leave,
      arrive(7),
    ],
  ],
])('the main view and the thumbnails are "%s" after %j', (expected, actions) =>
  expect(after(...actions)).toBe(expected),
);
