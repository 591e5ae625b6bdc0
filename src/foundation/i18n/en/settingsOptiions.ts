export const settingsOptiions = {
  personalProfile: 'Personal Profile',
  professional: 'Professional Profile',
  accountSettings: 'Account Settings',
};
