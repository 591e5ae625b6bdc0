/** Whether the user has refused calls the microphone or the camera. This never asks him: a call does when it begins. */
export type IsRefused = (name: 'microphone' | 'camera') => Promise<boolean>;
