/*
 * Collects the handler groups for voice calls in one array.
 */
import type { HandlerGroup } from '@/store/runEffects';
import { watchFetchHTINumberData } from './htiNumber';

export const voiceCallsGroups: HandlerGroup[] = [watchFetchHTINumberData];
