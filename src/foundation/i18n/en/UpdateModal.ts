export const UpdateModal = {
  update: 'Update App',
  updateMsg:
    "You're using an older version. For best experience please download the latest version of Vireta",
  maybeLater: 'Maybe Later',
  updateNow: 'Update Now',
};
