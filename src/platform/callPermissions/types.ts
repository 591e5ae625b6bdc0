/** Whether the user has denied this permission. It shows no prompt: a call does that when it begins. */
export type IsRefused = (name: 'microphone' | 'camera') => Promise<boolean>;
