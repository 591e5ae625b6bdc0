/** Reads the native sources of packages without specs, which say nowhere else what they offer. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Os } from '../Os';
import type { Methods, Offer } from './Offer';

function sourcesOf(root: string, os: Os) {
  const folder = join(root, os);
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(java|kt|swift|mm?)$/.test(file) && !/test/i.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'));
}

/** `pattern` matches a declaration and captures its name; `promised` is tried on the whole match. */
const methodsIn = (source: string, pattern: RegExp, promised: RegExp): Methods =>
  Object.fromEntries([...source.matchAll(pattern)].map((found) => [found[1], promised.test(found[0])]));

/** A module's definition may be spread over files, so each gets the methods of its whole package. */
export function readExpoSources(root: string, os: Os): Partial<Offer>[] {
  const source = sourcesOf(root, os).join('\n');
  const methods = methodsIn(source, /\b(?:Async)?Function(?:<.*?>)?\(\s*"(\w+)"/g, /^Async/);
  const classes = [...source.matchAll(/\bView\((\w+)(?:\.self|::class)\)/g)].map(([, view]) => `_${view}`);
  return [...source.matchAll(/(?:\bName\(|val moduleName = )"(\w+)"/g)].map(([, name = '']) => ({
    expoModules: { [name]: methods },
    views: ['', ...classes].map((view) => `ViewManagerAdapter_${name}${view}`),
  }));
}

const LEGACY = {
  android: {
    name: /(?:\b(?:NAME|REACT_CLASS) *= *|getName\(\)[^"}]*)"(\w+)"/,
    method: /@ReactMethod[^]*?(?:public [\w<>]+|fun) (\w+)\s*\([^{]*/g,
  },
  ios: {
    // A module without a name of its own has that of its class.
    name: /RCT_EXPORT_MODULE\((\w+)\)|@implementation (?:RCT)?(\w+)(?=(?:(?!@end)[^])*RCT_EXPORT_MODULE\(\))/,
    method: /RCT_(?:EXPORT|REMAP)_(?:BLOCKING_SYNCHRONOUS_)?METHOD\(\s*(\w+)[^{]*/g,
  },
};

/** The modules and views of a library from before the code generator. */
export function readLegacySources(root: string, os: Os) {
  const sources = sourcesOf(root, os);
  return sources.flatMap((source): Partial<Offer>[] => {
    const name = LEGACY[os].name.exec(source)?.slice(1).find(Boolean);
    if (!name) return [];
    if (/ViewManager|RCT_EXPORT_VIEW_PROPERTY/.test(source))
      return [{ views: [name.replace(/Manager$/, '')] }];
    // On iOS the base class of a module with events brings these two, and categories may add more.
    const events = os === 'ios' && { addListener: false, removeListeners: false };
    const categories = sources.filter((other) => other.includes(`@implementation ${name} (`));
    const whole = [source, ...categories].join('\n');
    return [{ modules: { [name]: { ...events, ...methodsIn(whole, LEGACY[os].method, /Promise/) } } }];
  });
}
