export const myClinic = {
  shortcuts: 'Shortcuts',
  addShortcut: 'Add Shortcut',
  pendingDoctor: 'Pending Doctor Approval',
  pendingClinic: 'Pending Clinic Approval',
  declineDoctor: 'Declined By Doctor',
  accept: 'Accepted',
  declineClinic: 'Declined By Clinic',
  apply: 'Apply',
  confirmLeave:
    'Are you sure you want to leave this clinic? Patients will no longer be able to book your hours there.',
};
