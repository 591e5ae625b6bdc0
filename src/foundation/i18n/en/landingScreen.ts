export const landingScreen = {
  caringForYou: 'Caring for you wherever you are...',
  locationFetchedSuccess: 'Location fetched successfully',
  locationErrorMessage: 'Error fetching location. Setting default location to',
};
