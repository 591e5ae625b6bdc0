const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');

const sided = '/^((margin|padding)(Left|Right)|border(Top|Bottom)?(Left|Right)(Width|Color|Radius))$/';
const message = 'Say start and end: left and right do not turn round in Arabic.';

const restrictedSyntax = [
  { selector: `ObjectExpression > Property[key.name=${sided}]`, message },
  {
    selector: `ObjectExpression:has(> Property[key.name='position']) > Property[key.name=/^(left|right)$/]`,
    message,
  },
  {
    selector: `JSXAttribute[name.name='aria-live']`,
    message: 'An iPhone ignores it, and Android does on a Text: take LiveText.',
  },
  {
    selector: `JSXOpeningElement[name.name!='LiveText'] > JSXAttribute[name.name='role'][value.value='alert']`,
    message: 'No phone speaks it by itself: take LiveText, or ErrorText at a field.',
  },
];

// The globals that phones have. The compiler cannot tell them from a
// browser's: `fetch` and the timers have their types from the DOM.
const ON_PHONES = `
  __DEV__ require module process global console performance fetch Headers Request Response FormData Blob File
  FileReader XMLHttpRequest WebSocket URL URLSearchParams AbortController AbortSignal TextEncoder TextDecoder
  atob btoa structuredClone queueMicrotask setTimeout clearTimeout setInterval clearInterval setImmediate
  clearImmediate requestAnimationFrame cancelAnimationFrame requestIdleCallback cancelIdleCallback`.split(
  /\s+/,
);
const browserGlobals = new Set(expo.flatMap((config) => Object.keys(config.languageOptions?.globals ?? {})));
const notOnPhones = "The phones' engine lacks it.";

const CLOCK_READERS = `
  now getCurrentDateTimeUTC getEndDateTimeUTC getCurrentDate getDateAfter15Days getDateAfter3Months
  getDateBefore100Years isDateTimelessThanCurrentDateAndTime isDateGreaterOrEqualThanCurrentDate yearError`
  .trim()
  .split(/\s+/);

const WHILE_DRAWING = {
  ...Object.fromEntries(
    CLOCK_READERS.map((name) => [
      name,
      'A page must be drawn again when the time turns: take useAtTime or useNow, and hand a rule the time.',
    ]),
  ),
  getPriceText: 'A page must be drawn again when a rate changes: take usePrices, and hand a rule the prices.',
  getPriceTextPosted: 'Take usePrices, and hand a rule the prices.',
};

/**
 * React cannot see the clock or the rates change. A component that reads them while it draws would go on showing the
 * old answer, so only a function inside another, such as a handler, may call these.
 */
const notWhileDrawing = {
  create: (context) => ({
    CallExpression({ callee, parent }) {
      if (!Object.hasOwn(WHILE_DRAWING, callee.name)) return;
      const functions = [];
      for (let node = parent; node; node = node.parent) if (/Function/.test(node.type)) functions.push(node);
      if (functions.length < 2) context.report({ node: callee, message: WHILE_DRAWING[callee.name] });
    },
  }),
};

module.exports = defineConfig([
  { ignores: ['*.json', 'dist', 'android', 'ios', '.cache', '.expo'] },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/array-type': 'off',
      'no-shadow': ['error', { allow: ['_'] }],
      // TypeScript checks these as well, and far faster.
      'import/namespace': 'off',
      'import/no-unresolved': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-syntax': ['error', ...restrictedSyntax],
    },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.web.*', '**/*.test.*', 'src/testing/**'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...[...browserGlobals]
          .filter((name) => !ON_PHONES.includes(name))
          .map((name) => ({
            name,
            message: 'Only a browser has it: it belongs in a .web file of platform/.',
          })),
      ],
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: `${notOnPhones} Write [...list].sort().` },
        {
          object: 'Intl',
          allowProperties: ['Collator', 'DateTimeFormat', 'NumberFormat'],
          message: notOnPhones,
        },
        { object: 'AbortSignal', property: 'abort', message: notOnPhones },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**', 'src/foundation/clock/**', 'src/testing/**', '**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...restrictedSyntax,
        {
          selector: `MemberExpression[object.name='Date'][property.name='now'], NewExpression[callee.name='Date'][arguments.length=0], CallExpression[callee.name='dayjs'][arguments.length=0]`,
          message: "A phone's clock can be hours off: take now() of foundation/clock.",
        },
      ],
    },
  },
  {
    files: ['src/components/**', 'src/features/*/{components,screens,hooks,shared,rules}/**'],
    ignores: ['**/*.test.*'],
    plugins: { app: { rules: { 'not-while-drawing': notWhileDrawing } } },
    rules: { 'app/not-while-drawing': 'error' },
  },
  {
    files: ['src/**'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['TouchableOpacity', 'Alert'],
          message: 'Take Touchable and platform/alert, which work alike on phones and in a browser.',
        },
      ],
    },
  },
]);
