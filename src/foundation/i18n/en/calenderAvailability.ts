export const calenderAvailability = {
  repitition: 'Recurrance',
  none: 'None',
  weekly: 'Weekly',
  daily: 'Daily',
  duration: 'Duration',
  clinic: 'Clinic',
  online: 'Online',
  delete: 'Delete',
};
