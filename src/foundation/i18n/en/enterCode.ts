export const enterCode = {
  receiveandEnter: 'You will receive a code shortly. Please enter it below.',
  entercode: 'Enter Code',
  tooShort: 'Enter 6 digits code',
  digit: 'Digit',
};
