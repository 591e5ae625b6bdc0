export const SelectModeScreen = {
  modeLine: 'Select at least one mode for consultation (You can select multiple modes)',
  mode: 'Mode of Consultation',
  selectMode: 'Select Mode',
  videoInfo: 'By choosing video mode, you will be able to make a video call with your doctor.',
  audioInfo: 'By choosing audio mode, doctor will call you, on your provided phone number.',
  messageInfo:
    'By choosing message mode, you will consult with your doctor by exchanging message (chatting).',
};
