const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');

const sided = '/^((margin|padding)(Left|Right)|border(Top|Bottom)?(Left|Right)(Width|Color|Radius))$/';
const message = 'Say start and end: left and right do not turn round in Arabic.';

module.exports = defineConfig([
  { ignores: ['*.json', 'dist', 'android', 'ios', '.cache', '.expo'] },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/array-type': 'off',
      // The compiler checks these, and far faster.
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
      'no-restricted-syntax': [
        'error',
        { selector: `ObjectExpression > Property[key.name=${sided}]`, message },
        {
          selector: `ObjectExpression:has(> Property[key.name='position']) > Property[key.name=/^(left|right)$/]`,
          message,
        },
      ],
    },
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
