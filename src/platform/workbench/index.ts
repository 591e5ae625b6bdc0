/*
 * Keeps everything switched off: `expose` drops the handles it gets.
 */
import type { Workbench } from './types';

export const workbench: Workbench = { showsComponents: false, skipsSplash: false, expose() {} };
