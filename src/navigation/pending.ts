import type { RouteName } from '@/foundation/routes';

/**
 * The project's honest to-do: routes whose feature is not built yet. They show `PendingScreen`.
 * Building a feature removes its routes from here, and the app is finished when this file is gone.
 */
export const pendingRoutes = [
  // Instant rooms
  'DoctorInstantAppointment',
] as const satisfies RouteName[];

export type PendingRoute = (typeof pendingRoutes)[number];
