/*
 * Tells whether a route belongs to a call; no route gives false.
 */
import type { RouteName } from '@/foundation/routes';

const CALLS: RouteName[] = ['Encounter', 'EncounterRejoin'];

export const isCallOrRejoin = (route?: RouteName) => CALLS.some((name) => name === route);
