/*
 * Reads the developer's switches from the page's query once, as the module loads.
 */
import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { Workbench } from './types';

const inDevelopment = BuildConfig.environment === 'Development';
/**
 * Presence counts, not the value: in development `?skipSplash=false` gives true as well.
 */
const asksFor = (name: string) => inDevelopment && new URLSearchParams(window.location.search).has(name);

export const workbench: Workbench = {
  showsComponents: asksFor('components'),
  skipsSplash: asksFor('skipSplash'),
  expose(handles) {
    if (inDevelopment) Object.assign(window, { vireta: handles });
  },
};
