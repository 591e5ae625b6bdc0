export { Shape } from './Shape';
export { Skeleton } from './Skeleton';
export { SkeletonCards } from './SkeletonCards';
