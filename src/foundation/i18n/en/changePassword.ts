export const changePassword = {
  passwordUpdated: 'Password Updated Successfully',
  invalidOldPass: 'Invalid Old Password',
  enter8To20Ch: 'Value whould be 8-30 characters',
  passShouldBeUnique: 'Password Should Be Unique',
  passMustMatch: 'Passwords must match',
  changedByEarlierTry: 'Your earlier try went through: your password is the new one that you entered then.',
};
