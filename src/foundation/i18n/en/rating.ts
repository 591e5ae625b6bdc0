export const rating = {
  appReview: 'Review Vireta',
  reviewMsg:
    'We hope you are enjoying Vireta and finding it useful! We love feedback from our users. Please review Vireta and help us improve.',
  askLater: 'Ask Me Later',
  ok: 'Okay',
  outOfFive: 'out of 5 stars',
};
