export const Language = {
  favouriteLanguage: 'Please select your preferred language',
  chooseLang: 'Choose Language',
  arabic: 'Arabic',
  or: 'OR',
};
