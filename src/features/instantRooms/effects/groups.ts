import type { HandlerGroup } from '@/store/runEffects';

export const instantRoomsGroups: HandlerGroup[] = [];
