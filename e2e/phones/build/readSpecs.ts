import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import type { Os } from '../Os';
import type { Offer } from './Offer';

/** A method's type, which an optional method wraps once more. */
interface MethodType {
  typeAnnotation?: MethodType;
  returnTypeAnnotation?: { type: string };
}

type Spec =
  | { type: 'Component'; components: Record<string, { paperComponentName?: string }> }
  | {
      type: 'NativeModule';
      moduleName: string;
      spec: { methods: { name: string; typeAnnotation: MethodType }[] };
    };

const besideReactNative = createRequire(resolve('node_modules/react-native/package.json'));
const generator: { combineSchemasInFileList(folders: string[], os: Os): { modules: Record<string, Spec> } } =
  besideReactNative('@react-native/codegen/lib/cli/combine/combine-js-to-schema.js');

const isPromised = (type: MethodType) =>
  (type.typeAnnotation ?? type).returnTypeAnnotation?.type === 'PromiseTypeAnnotation';

function offerOf(spec: Spec): Partial<Offer> {
  if (spec.type === 'Component')
    return { views: Object.entries(spec.components).map(([name, view]) => view.paperComponentName ?? name) };
  const methods = spec.spec.methods.map(({ name, typeAnnotation }) => [name, isPromised(typeAnnotation)]);
  return { modules: { [spec.moduleName]: Object.fromEntries(methods) } };
}

/** Reads the modules and views that a library declares to React Native's code generator. */
export const readSpecs = (folder: string, os: Os) =>
  Object.entries(generator.combineSchemasInFileList([folder], os).modules)
    .filter(([file]) => !file.endsWith(os === 'ios' ? 'Android' : 'IOS'))
    .map(([, spec]) => offerOf(spec));
