// Imports go down this list, never up. src/app/routes.ts holds types only, which every layer may read.
const LAYERS = ['app', 'sections', 'flows', 'ui', 'data', 'platform'];

// The features' rooms: a line may import from the lines below it. Rooms on one line don't import each other.
const ROOMS = [
  ['earnings', 'host-reservations', 'host-spots'],
  ['host-calendar'],
  ['host-home', 'marketing-tips'],
  ['home', 'membership', 'playmates'],
  ['dogs'],
  ['account', 'visits'],
  ['spot'],
  ['booking'],
  ['search'],
  ['spot-cards', 'reviews', 'chat'],
  ['auth'],
];

/** Refuses folders of `src`, by their alias and by relative paths. */
const refuse = (message, folders) => ({
  group: [...folders.flatMap((folder) => [`@/${folder}/**`, `**/../${folder}/**`]), '!@/app/routes'],
  message,
});

const BARE_DAYJS = {
  regex: '^dayjs',
  message: 'Take it from @/data/rules/dayjs, where it has its plugins.',
};

const limit = (files, patterns, paths = []) => ({
  files,
  rules: {
    'typescript/no-restricted-imports': ['error', { paths, patterns: [BARE_DAYJS, ...patterns] }],
  },
});

const above = (layer) =>
  refuse(`Imports go down: ${LAYERS.join(', ')}.`, LAYERS.slice(0, LAYERS.indexOf(layer)));

const RAW_TEXT = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  message:
    'Take the variants of @/ui/text and the fields of @/ui/fields: they keep the typeface and the size.',
};

const TESTS = ['src/**/*.test.ts', 'src/**/*.test.tsx'];

export default {
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'promise'],
  categories: { correctness: 'error' },
  rules: {
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'import/no-cycle': 'error',
    'typescript/no-floating-promises': 'error',
    'typescript/no-misused-promises': 'error',
  },
  ignorePatterns: ['node_modules', 'dist', 'android', 'ios', '.expo', 'src/data/schema/introspection.d.ts'],
  overrides: [
    limit(['src/app/**'], []),
    ...LAYERS.slice(2).map((layer) =>
      limit([`src/${layer}/**`], [above(layer)], ['ui', 'platform'].includes(layer) ? [] : [RAW_TEXT]),
    ),
    ...ROOMS.flatMap((line, index) =>
      line.map((room) => {
        const closed = [...ROOMS.slice(0, index).flat(), ...line.filter((other) => other !== room)];
        return limit(
          [`src/sections/${room}/**`],
          [
            above('sections'),
            {
              group: closed.flatMap((other) => [`@/sections/${other}/**`, `**/../${other}/**`]),
              message: 'Rooms import from those below them: see ROOMS in oxlint.config.mjs.',
            },
          ],
          [RAW_TEXT],
        );
      }),
    ),
    { files: ['src/data/rules/dayjs.ts'], rules: { 'typescript/no-restricted-imports': 'off' } },
    { files: TESTS, rules: { 'typescript/no-restricted-imports': 'off' } },
  ],
};
