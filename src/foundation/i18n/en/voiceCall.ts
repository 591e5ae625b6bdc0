export const voiceCall = {
  callStatus: 'Call Status',
  progress: 'Call is in progress',
  failed: 'Call Declined!',
  ended: 'Call Ended!',
  confirmed: 'Calling',
  pending: 'Use the number on the account or enter another number',
  noNumber: 'Sorry, no number available right now!',
  useNumber: 'Use This Number',
};
