// These rules hold imports to the arrows that CONTRIBUTING.md draws.
// Type-only imports are free, except across the features' walls.

/** The files at `from` may import nothing of the app but what `allowed` names. */
const only = (name, from, ...allowed) => ({
  name,
  severity: 'error',
  from: { path: from, pathNot: '\\.test\\.tsx?$' },
  to: { path: '^src/', pathNot: ['^src/assets/', ...allowed], preCompilationOnly: false },
});
const never = (name, from, to) => ({
  name,
  severity: 'error',
  from: { path: from },
  to: { path: to, preCompilationOnly: false },
});

const ground = ['^src/platform/', '^src/foundation/'];
const state = '^src/features/[^/]+/state/';
const fixedNames = '/fixedNames/';
/** The files of fixed names that the store imports. They must not bring screens along. */
const fixedState = '^src/features/[^/]+/fixedNames/(creators|localActions|operations|slices)\\.ts$';
const hooks = '^src/store/use[A-Z]';

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['pre-compilation-only'] } },
    },
    { name: 'no-broken-imports', severity: 'error', from: {}, to: { couldNotResolve: true } },
    only('platform-lies-lowest', '^src/platform/', '^src/platform/', '^src/foundation/(config|theme)/'),
    only('foundation-knows-no-feature', '^src/foundation/', ...ground),
    only('state-is-declarations', state, ...ground, state),
    only('fixed-names-see-declarations', fixedState, ...ground, state, fixedNames),
    {
      name: 'nothing-is-built-on-fixed-names',
      severity: 'error',
      from: {
        path: '^src/',
        pathNot: [fixedNames, '^src/store/(handlers|rootReducer)\\.ts$', '^src/gallery/', '\\.test\\.tsx?$'],
      },
      to: { path: fixedNames, preCompilationOnly: false },
    },
    only(
      'effects-draw-nothing',
      '^src/features/[^/]+/effects/',
      ...ground,
      state,
      '^src/features/[^/]+/effects/',
    ),
    only('components-know-no-feature', '^src/components/', ...ground, hooks, '^src/components/'),
    only(
      'features-lie-below-navigation',
      '^src/features/',
      ...ground,
      hooks,
      '^src/components/',
      '^src/features/',
    ),
    only(
      'the-store-draws-nothing',
      '^src/store/',
      ...ground,
      '^src/store/',
      '^src/features/[^/]+/(state|effects|fixedNames)/',
    ),
    {
      name: 'features-show-state-and-shared-only',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/', pathNot: ['^src/features/$1/', '^src/features/[^/]+/(state|shared)/'] },
    },
    never('the-app-stands-alone', '^src/', '^(backend|e2e|scripts)/'),
    never('the-back-end-stands-alone', '^backend/', '^(src|e2e)/'),
  ],
  options: {
    tsPreCompilationDeps: 'specify',
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'react-native', 'node', 'default'],
      mainFields: ['module', 'main', 'react-native'],
    },
  },
};
