// Writes .oxlintrc.json: each folder of src takes only from the folders before it in this list, and nothing uses what
// phones lack.
import { writeFileSync } from 'node:fs';

const folders = [
  'Config',
  'Device',
  'Locales',
  'Themes',
  'Constants',
  'Utils',
  'Services',
  'State',
  'HOOK',
  'Components',
  'Containers',
  'Navigation',
  'App',
];
const open = ['!@/Navigation/service', '!@/Navigation/service/**'];
const restrict = (folder, i) => {
  const below = folders.slice(i + 1).flatMap((name) => [`@/${name}`, `@/${name}/**`]);
  const ownIndex = folder === 'Components' ? ['@/Components'] : [];
  const toolkit = ['Components', 'Device'].includes(folder)
    ? []
    : [{ name: 'react-native', importNames: ['Text', 'TextInput'], message: 'use KivText and KivInput' }];
  const memo =
    folder === 'HOOK'
      ? []
      : [{ name: 'react', importNames: ['memo'], message: 'use withMemo, which hears of a new language' }];
  const lazy = { name: 'react', importNames: ['lazy'], message: 'use lazyPart, lazyScreen or lazyDialog' };
  const patterns = [
    {
      group: [...below, ...ownIndex, ...open, '../../**'],
      message: 'folders take only from those before them',
    },
  ];
  return {
    files: [`src/${folder}/**`],
    rules: { 'no-restricted-imports': ['error', { paths: [...toolkit, ...memo, lazy], patterns }] },
  };
};

/** What browsers and Node have, and the phones' engine has not. */
const message = "the phones' engine lacks it";
const missing = {
  'no-restricted-globals': ['error', { name: 'crypto', message }, { name: 'MessageChannel', message }],
  'no-restricted-properties': [
    'error',
    { property: 'toSorted', message: `${message}: use [...list].sort()` },
    { object: 'Object', property: 'groupBy', message },
    { object: 'Map', property: 'groupBy', message },
    { object: 'Array', property: 'fromAsync', message },
  ],
};

writeFileSync(
  '.oxlintrc.json',
  JSON.stringify(
    {
      plugins: ['typescript', 'react', 'import', 'promise', 'jest'],
      categories: { correctness: 'error' },
      rules: {
        'import/no-cycle': 'error',
        'react/exhaustive-deps': 'error',
        'react/rules-of-hooks': 'error',
        'no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
        // Facilities and handler tables are records of functions that use no `this`.
        'typescript/unbound-method': 'off',
        // Texts are made of values that were checked before, or come from a server that sends texts.
        'typescript/no-base-to-string': 'off',
        'typescript/restrict-template-expressions': 'off',
        'typescript/no-misused-spread': 'off',
        'typescript/no-meaningless-void-operator': 'off',
      },
      ignorePatterns: ['dist*', 'node_modules', '**/generated.ts'],
      overrides: [
        {
          files: ['e2e/**'],
          rules: {
            'react/rules-of-hooks': 'off',
            'no-empty-pattern': 'off',
            'jest/no-standalone-expect': 'off',
          },
        },
        {
          // The test runners wait themselves.
          files: ['services/tests/**', 'scripts/*.test.mjs', 'src/**/*.test.tsx'],
          rules: { 'typescript/no-floating-promises': 'off' },
        },
        {
          files: ['src/**/*.test.tsx'],
          // Test components hand their handlers out to the test.
          rules: { 'react/globals': 'off' },
        },
        { files: ['src/**'], rules: missing },
        {
          files: ['src/**/*.test.{ts,tsx}', 'src/**/*.web.{ts,tsx}'],
          rules: { 'no-restricted-globals': 'off', 'no-restricted-properties': 'off' },
        },
        ...folders.map(restrict),
      ],
    },
    null,
    2,
  ),
);
