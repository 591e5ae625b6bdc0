import { profileChanges } from './profileChanges';
import { profileReads } from './profileReads';
import { profileUpdates } from './updateProfile';

export const profilesHandlers = [...profileReads, ...profileUpdates, ...profileChanges];
