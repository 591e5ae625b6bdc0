export const DoctorsListing = {
  selectDoctor: 'Select Doctor',
  selectDate: 'Select Date',
  noAvailability: 'No Availability Found In This Month',
  sortBy: 'Sort By',
};
