import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Os } from '../Os';
import { linkedExpoPackages, linkedLibraries } from './autolinking';
import type { Offer } from './Offer';
import { readExpoSources, readLegacySources } from './readSources';
import { readSpecs } from './readSpecs';

interface CodegenConfig {
  jsSrcsDir?: string;
  libraries?: CodegenConfig[];
}

function readLibrary(root: string, os: Os): Partial<Offer>[] {
  const config: CodegenConfig | undefined = JSON.parse(
    readFileSync(`${root}/package.json`, 'utf8'),
  ).codegenConfig;
  if (!config) return readLegacySources(root, os);
  return (config.libraries ?? [config]).flatMap(({ jsSrcsDir = '' }) =>
    readSpecs(resolve(root, jsSrcsDir), os),
  );
}

/**
 * Reads what the native side offers from the linked packages
 * themselves, so that a package that is not linked offers nothing.
 */
export function readOffer(os: Os): Offer {
  const parts = [
    ...[resolve('node_modules/react-native'), ...linkedLibraries(os)].flatMap((root) =>
      readLibrary(root, os),
    ),
    ...linkedExpoPackages(os).flatMap((root) => readExpoSources(root, os)),
  ];
  return {
    modules: Object.assign({}, ...parts.map((part) => part.modules)),
    expoModules: Object.assign({}, ...parts.map((part) => part.expoModules)),
    views: parts.flatMap((part) => part.views ?? []),
  };
}
