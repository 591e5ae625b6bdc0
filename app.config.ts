import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const config: ExpoConfig = {
  name: 'Vireta',
  slug: 'vireta',
  version,
  scheme: 'demo',
  web: { bundler: 'metro', output: 'single' },
};

export default config;
