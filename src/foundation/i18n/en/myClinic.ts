export const myClinic = {
  shortcuts: 'Shortcuts',
  addShortcut: 'Add Shortcut',
  pendingDoctor: 'Pending Doctor Approval',
  pendingClinic: 'Pending Clinic Approval',
  declineDoctor: 'Declined By Doctor',
  accept: 'Accepted',
  declineClinic: 'Declined By Clinic',
  apply: 'Apply',
};
