import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { Workbench } from './types';

const inDevelopment = BuildConfig.environment === 'Development';

export const workbench: Workbench = {
  showsComponents: inDevelopment && new URLSearchParams(window.location.search).has('components'),
  expose(handles) {
    if (inDevelopment) Object.assign(window, { vireta: handles });
  },
};
