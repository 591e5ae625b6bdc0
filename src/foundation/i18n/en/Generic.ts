export const Generic = {
  success: 'Your request was processed successfully.',
  error: 'Unable to complete your request. Please try again later.',
  refresh: 'Refresh',
  noConnectionTitle: 'Connection Lost!',
  noInternetMsg:
    'You have lost the connection with the server. Check your internet connection and try again.',
  searchHere: 'Search here',
  select: 'Select',
  needHelp: 'Need Help?',
  noInternet: 'No Internet Connection',
  connected: 'Connected',
  disconnected: 'Disconnected',
  connectionStatus: 'Connection Status',
  congratulation: 'Congratulations',
  soon: 'Soon',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
};
