export const enterCode = {
  receiveandEnter: 'You will receive a code shortly. Please enter it below.',
  entercode: 'Enter Code',
};
