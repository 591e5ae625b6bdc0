/** Whether the user keeps this from the calls. It never prompts: a call asks as it begins. */
export type IsRefused = (name: 'microphone' | 'camera') => Promise<boolean>;
