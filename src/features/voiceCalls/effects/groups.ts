import type { HandlerGroup } from '@/store/runEffects';

export const voiceCallsGroups: HandlerGroup[] = [];
