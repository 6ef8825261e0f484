const FEATURES = [
  ['earnings', 'host-reservations', 'host-spots'],
  ['host-calendar', 'host-home', 'marketing-tips'],
  ['home', 'membership', 'playmates', 'visits'],
  ['dogs', 'search', 'spot'],
  ['account', 'booking', 'chat'],
  ['auth', 'reviews', 'spot-cards'],
];

// A room of `src` imports from the lines below its own, and nothing else. Rooms on one line don't import each other.
const ROOMS = [
  ['app'],
  ...FEATURES.map((line) => line.map((feature) => `sections/${feature}`)),
  ['flows'],
  ['ui'],
  ['data'],
  ['platform'],
  ['icons'],
  ['palette', '../assets', '../config'],
];

// What every room may import. All other packages speak with the device or a service, so only src/platform imports them.
const PACKAGES = [
  // draw, animate and lead from screen to screen
  'react',
  'react-native',
  '@react-navigation',
  'expo-blur',
  'expo-image',
  'expo-linear-gradient',
  'react-native-calendars',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-svg',
  'react-native-worklets',
  'react-native-zoom-toolkit',
  // ask the marketplace
  '@apollo/client',
  '@rails/actioncable',
  'gql.tada',
  'graphql',
  'rxjs',
  // reckon
  '@photostructure/tz-lookup',
  'countries-list',
  'date-fns',
  'dayjs',
  'libphonenumber-js',
  'pluralize',
  'xdate',
];

const BARE_DAYJS = {
  regex: '^dayjs',
  message: 'Take it from @/data/rules/dayjs, where it has its plugins.',
};

const RAW_TEXT = {
  name: 'react-native',
  importNames: ['Text', 'TextInput'],
  message:
    'Take the variants of @/ui/text and the fields of @/ui/fields: they keep the typeface and the size.',
};

export default {
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'promise'],
  jsPlugins: ['./scripts/lintRooms.mjs'],
  categories: { correctness: 'error' },
  rules: {
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'typescript/no-floating-promises': 'error',
    'typescript/no-misused-promises': 'error',
  },
  ignorePatterns: ['node_modules', 'dist', 'android', 'ios', '.expo', 'src/data/schema/introspection.d.ts'],
  overrides: [
    {
      files: ['src/**'],
      excludeFiles: ['**/*.test.*'],
      rules: {
        'rooms/order': ['error', { rooms: ROOMS, packages: PACKAGES, typesForAll: 'app/routes' }],
        'typescript/consistent-type-imports': 'error',
        // The server may leave out nearly everything, and nobody should read "null".
        'typescript/restrict-template-expressions': ['error', { allowNullish: false, allowNumber: true }],
        'typescript/no-require-imports': ['error', { allow: ['\\.(png|jpg|ttf)$'] }],
        'typescript/no-restricted-imports': ['error', { paths: [RAW_TEXT], patterns: [BARE_DAYJS] }],
      },
    },
    {
      files: ['src/ui/**', 'src/platform/**'],
      excludeFiles: ['**/*.test.*'],
      rules: { 'typescript/no-restricted-imports': ['error', { patterns: [BARE_DAYJS] }] },
    },
    { files: ['src/data/rules/dayjs.ts'], rules: { 'typescript/no-restricted-imports': 'off' } },
    // Screens and sheets load when they are first opened.
    {
      files: ['src/app/**', 'src/flows/named-modals/modalBodies.ts'],
      rules: { 'typescript/no-require-imports': 'off' },
    },
  ],
};
