export const sentry = {
  oops: 'Oops!',
  error: "There's an error",
  tryAgain: 'Try again',
  or: 'OR',
  restart: 'Restart',
  message: 'We have logged the error. We will try to fix this as soon as possible. Sorry for inconvenience!',
};
