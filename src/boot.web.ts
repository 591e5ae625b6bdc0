import { lazyScreen } from '@/components/lazyScreen';

/** A browser draws the loader first; store and navigators are not needed for that. */
export const App = lazyScreen(async () => (await import('./App')).App);
