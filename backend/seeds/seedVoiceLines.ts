/*
 * Seeds one voice line, whose lentUntil of 0 lies before any present time.
 */
import type { VoiceLine } from '../model/VoiceLine';

export const seedVoiceLines = (): VoiceLine[] => [{ id: 1, sipServer: 'sip.vireta.example', lentUntil: 0 }];
