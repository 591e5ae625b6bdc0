/** All that the kit offers; the app takes less of it. */
export * from '@/features/encounter/kit';
export { layout, mode, role } from '@/features/encounter/kit/enumerations';
export { VideoRenderMode } from '@/platform/videoCall';
