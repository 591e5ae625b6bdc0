export const Overlays = {
  support: 'Support',
  supportBody: 'Tap here to chat with our support team.',
  appointmentHelpOverlay: 'Need help with your booking? Tap here.',
  bookOnline: 'Book online appointments with Doctors from all over the world',
  bookClinic: 'Find clinic appointments for doctors in Libya',
  homeCare: 'Request a home visit. Fill in the form and wait for a call from our team.',
  searchSpeciality: 'Search for the specialty you want',
  mentalHealthQuiz: 'Mental Health Quiz',
};
