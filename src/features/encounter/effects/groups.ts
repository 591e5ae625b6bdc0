import type { HandlerGroup } from '@/store/runEffects';

export const encounterGroups: HandlerGroup[] = [];
