/*
 * Installs the packages first, since tsx, which loads the TypeScript server script, is one of
 * them.
 */
import { install } from './install.mjs';

install();
const { require } = await import('tsx/cjs/api');
require('./serve.ts', import.meta.url);
