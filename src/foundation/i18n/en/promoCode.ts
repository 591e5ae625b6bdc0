export const promoCode = {
  alreadyUsed: 'This code has already been used!',
  expired: 'This code has expired!',
  notApplied: 'Your code was not applied. Please look at the total again before you go on.',
  notValid: 'This code is not valid!',
  success: 'Additional promo balance has been added which can be used to book this appointment!',
};
