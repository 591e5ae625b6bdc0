import type { LogEvent } from './types';

export const logEvent: LogEvent = (name, parameters) => console.debug('analytics:', name, parameters ?? '');
