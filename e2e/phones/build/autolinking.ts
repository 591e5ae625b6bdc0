import { execFileSync } from 'node:child_process';
import { dirname, resolve } from 'node:path';
import type { Os } from '../Os';

/** Asks Expo's autolinking tool, which also tells Gradle and CocoaPods which native packages to link. */
export const autolinking = <Answer>(...command: string[]): Answer =>
  JSON.parse(
    execFileSync(process.execPath, ['node_modules/expo/bin/autolinking', ...command, '--json'], {
      encoding: 'utf8',
      maxBuffer: Infinity,
    }),
  );

/** The folders of the linked React Native libraries. */
export function linkedLibraries(os: Os) {
  type Config = { dependencies: Record<string, { root: string; platforms: Partial<Record<Os, object>> }> };
  return Object.values(autolinking<Config>('react-native-config', '--platform', os).dependencies)
    .filter(({ platforms }) => platforms[os])
    .map(({ root }) => root);
}

/** The folders of the linked Expo modules. */
export function linkedExpoPackages(os: Os) {
  type Resolved = { modules: { packageName: string }[] };
  const paths = [resolve('node_modules/expo'), resolve('.')];
  return autolinking<Resolved>('resolve', '--platform', os === 'ios' ? 'apple' : os).modules.map(
    ({ packageName }) => dirname(require.resolve(`${packageName}/package.json`, { paths })),
  );
}
