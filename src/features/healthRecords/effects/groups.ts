import { watchBloodDonorStatusProfile } from './bloodDonor';
import * as recordChanges from './recordChanges';
import * as recordReads from './recordReads';

export const healthRecordsGroups = [
  ...Object.values(recordReads),
  ...Object.values(recordChanges),
  watchBloodDonorStatusProfile,
];
