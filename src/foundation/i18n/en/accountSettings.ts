export const accountSettings = {
  sorryToSeeYouGo: "We're sorry to see you go :(",
  contactCustomerSupport: 'Please contact our customer service team to proceed with this',
};
