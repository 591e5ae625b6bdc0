export const Settings = {
  recommendedSettings: 'Recommended Settings',
  impSettings: 'Important Settings',
  notifications: 'Notifications',
  paymentSettings: 'Payment Settings',
  alsoImpSettings: 'More Important Settings',
  privacySettings: 'Privacy Settings',
  thirdImptSettings: 'Other Settings',
};
