export const privacyScreen = {
  firstParagraph: 'Please take a moment to read our privacy policy.',
  secondParagraph: 'It explains which information the app collects, and why.',
  thirdParagraph: 'It also explains who can see your health records.',
  fourthParagraph: 'You can read it again at any time from the More tab.',
  accept: 'Accept',
  decline: 'Decline',
};
