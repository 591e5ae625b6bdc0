export const videoCall = {
  mute: 'Mute',
  unmute: 'Unmute',
  cameraOff: 'Turn camera off',
  cameraOn: 'Turn camera on',
  switchCamera: 'Switch camera',
  ownPicture: 'Your picture',
  otherPicture: 'Picture of the other side',
  enlarge: 'Enlarge',
  muteOther: 'Silence the other side',
  unmuteOther: 'Hear the other side',
  hideOther: 'Hide the other side',
  showOther: 'Show the other side',
};
