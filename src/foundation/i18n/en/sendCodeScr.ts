export const sendCodeScr = {
  enterEmailAndWeSendCode: 'Enter your email and we will send you a code',
  email: 'Email',
  enterPhoneAndWeSendCode: 'Enter your phone number and we will send you a code',
  phone: 'Phone',
};
