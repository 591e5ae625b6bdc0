export const Overlays = {
  support: 'Support',
  supportBody: 'Tap here to chat with our support team.',
  appointmentHelpOverlay: 'Need help with your booking? Tap here.',
};
