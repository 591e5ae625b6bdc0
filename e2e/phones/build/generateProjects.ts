/** Generates the native projects apart from a developer's own, which hold the keys of a real build. */
import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { PROJECTS } from './files';

rmSync(PROJECTS, { recursive: true, force: true });
mkdirSync(PROJECTS, { recursive: true });
for (const name of ['app.config.ts', 'firebase.json', 'native', 'node_modules', 'package.json'])
  symlinkSync(resolve(name), join(PROJECTS, name));

execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install', PROJECTS], {
  stdio: 'inherit',
  // A real build names its service files by their paths, which may lead nowhere from this folder.
  env: { ...process.env, GOOGLE_SERVICES_JSON: '', GOOGLE_SERVICE_INFO_PLIST: '', BUILD_NUMBER: '7' },
});
