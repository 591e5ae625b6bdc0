import * as recordReads from './recordReads';

export const healthRecordsGroups = [...Object.values(recordReads)];
