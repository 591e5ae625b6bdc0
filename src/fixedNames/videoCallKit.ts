/** Everything that the video-call kit offers. The app itself uses only a part of it. */
export * from '@/features/encounter/kit';
export { layout, mode, role } from '@/features/encounter/kit/enumerations';
export { VideoRenderMode } from '@/platform/videoCall';
