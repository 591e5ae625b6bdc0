export { useTour } from './TourContext';
export { TourProvider } from './TourProvider';
export { TourStep } from './TourStep';
export { TourTooltip } from './TourTooltip';
export { TOUR_DELAY_MS, useTourOnce } from './useTourOnce';
