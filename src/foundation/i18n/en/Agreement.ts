export const Agreement = {
  itAllStarted: 'It all started with a simple idea.',
  founderName: 'The Vireta team',
  oneThingShe: "Good care should be within everyone's reach.",
};
