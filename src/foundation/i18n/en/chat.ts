export const chat = {
  notStarted: 'Your chat hasn’t started yet. Please wait until your appointment time reaches.',
  timeEnded: 'Your chat time has ended!',
  keepChatting: 'Keep Chatting',
  extensionCost: 'Extending this chat for 3 days will cost',
  waiveFee: 'Confirm that you would like to continue the chat and waive your fee',
  patientHasRequestedExtension: 'Patient has requested to extend the chat',
  alreadyRequestedExtension:
    'Your extension request is already sent to the doctor. Wait till the doctor approves or rejects your request',
  ok: 'Ok',
  addTextToMessage: 'Add text to this message',
  typeMessage: 'Add text to this message',
  proceed: 'Proceed',
  picture: 'Picture',
  file: 'File',
  video: 'Video',
  audio: 'Audio',
};
