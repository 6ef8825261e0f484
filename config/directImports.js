/**
 * A Babel plugin that swaps an import or re-export of a listed package index for one declaration
 * per name, each with its own source. The visitor matches the address to an index, and originOf
 * walks from there through relative exports until it meets the declaration or the name of another
 * package. Parsed files are kept in one map that the whole process shares. If a single name of a
 * declaration can't be traced, the whole declaration stays as it was.
 */
const { existsSync, readFileSync, statSync } = require('node:fs');
const paths = require('node:path');
const { parseSync } = require('@babel/core');

/** Indexes of packages of which the app uses little, by the name that imports them. Loading them does nothing else. */
const INDEXES = {
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  'date-fns': 'date-fns/index.js',
  graphql: 'graphql/index.mjs',
  'libphonenumber-js/core': 'libphonenumber-js/core/index.js',
  'libphonenumber-js/min': 'libphonenumber-js/min/index.js',
  'react-native-zoom-toolkit': 'react-native-zoom-toolkit/lib/module/index.js',
  rxjs: 'rxjs/dist/esm5/index.js',
};
/** In a browser these packages are other files. */
const PHONE_INDEXES = {
  ...INDEXES,
  '@stripe/stripe-react-native': '@stripe/stripe-react-native/src/index.tsx',
  'react-native-keyboard-controller': 'react-native-keyboard-controller/src/index.ts',
  'react-native-svg': 'react-native-svg/src/index.ts',
};

const PACKAGES = paths.join(__dirname, '../node_modules');

/**
 * The first ending that gives a real file wins, so the order counts: with a.native.ts and a.ts
 * side by side, './a' leads to a.native.ts. A folder is no file and falls through to its index.
 */
const ENDINGS = [
  '',
  '.native.tsx',
  '.native.ts',
  '.tsx',
  '.ts',
  '.js',
  '/index.tsx',
  '/index.ts',
  '/index.js',
];
const fileOf = (path) =>
  ENDINGS.map((ending) => path + ending).find((file) => existsSync(file) && statSync(file).isFile());

/**
 * A quoted name has a value instead of a name. A default import has no imported name at all, and
 * so becomes 'default'.
 */
const nameOf = (node) => node?.name ?? node?.value ?? 'default';

const parsed = new Map();
const statementsOf = (filename) => {
  // The project's own Babel config loads this plugin, so it is kept out of this parse.
  const options = {
    filename,
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
  };
  if (!parsed.has(filename))
    parsed.set(filename, parseSync(readFileSync(filename, 'utf8'), options).program.body);
  return parsed.get(filename);
};

/** The file that makes what another one exports under that name, and its name there; none for a type. */
const originOf = (path, name) => {
  const filename = fileOf(path);
  const body = statementsOf(filename);
  // The index of another package, or of another part of this one, stays.
  const follow = ({ value }, there) =>
    value.startsWith('.')
      ? originOf(paths.resolve(paths.dirname(filename), value), there)
      : { path: value, name: there };
  // A file can export what it has itself imported; the search then goes on in that import's
  // source, under the imported name. A namespace import has no single origin, so the name counts
  // as made here.
  const ownOrImported = (local) => {
    for (const { type, specifiers, source } of body)
      for (const specifier of type === 'ImportDeclaration' ? specifiers : [])
        if (specifier.local.name === local && specifier.type !== 'ImportNamespaceSpecifier')
          return follow(source, nameOf(specifier.imported));
    return { path, name };
  };

  for (const { type, specifiers = [], source, declaration, exportKind } of body) {
    if (exportKind === 'type') continue;
    if (type === 'ExportDefaultDeclaration' && name === 'default') return ownOrImported(declaration.name);
    if (type !== 'ExportNamedDeclaration') continue;
    const declared = declaration?.declarations ?? [declaration];
    if (declared.some((made) => made?.id?.name === name)) return { path, name };
    const specifier = specifiers.find(({ exported }) => nameOf(exported) === name);
    if (specifier)
      return source ? follow(source, nameOf(specifier.local)) : ownOrImported(nameOf(specifier.local));
  }
  // Star exports come last, because a name that the file exports itself wins over them. They don't
  // pass on a default export.
  for (const { type, source } of body) {
    const isOpen = type === 'ExportAllDeclaration' && name !== 'default' && source.value.startsWith('.');
    const origin = isOpen && follow(source, name);
    if (origin) return origin;
  }
  return undefined;
};

/**
 * Imports each name from the file that makes it: bundles for phones hold all that an index names, used or not.
 */
module.exports = ({ caller, types }) => {
  const indexes = caller((bundler) => bundler?.platform) === 'web' ? INDEXES : PHONE_INDEXES;
  return {
    name: 'direct-imports',
    visitor: {
      'ImportDeclaration|ExportNamedDeclaration'(path, { filename }) {
        const { node } = path;
        const address = node.source?.value;
        // Packages import their own indexes by the way there.
        const own =
          address?.startsWith('.') &&
          paths.relative(PACKAGES, paths.resolve(paths.dirname(filename), address));
        const index = own ? Object.values(indexes).find((file) => file === own) : indexes[address];
        if (!index) return;
        const isExport = types.isExportNamedDeclaration(node);
        // Types go by themselves.
        const specifiers = node.specifiers.filter(({ importKind }) => importKind !== 'type');
        const origins = specifiers.map(
          ({ type, local, imported }) =>
            type !== 'ImportNamespaceSpecifier' &&
            originOf(paths.join(PACKAGES, index), nameOf(isExport ? local : imported)),
        );
        // A namespace import gives false here and a name without an origin gives undefined. An
        // import without names stays too, since replacing it with an empty list would remove it.
        if (!origins.length || !origins.every(Boolean)) return;
        path.replaceWithMultiple(
          specifiers.map((specifier, i) => {
            const { path: source, name } = origins[i];
            // An absolute path is rewritten from the importing file's folder. The './' in front
            // keeps it from being read as a package name.
            const place = paths.isAbsolute(source)
              ? `./${paths.relative(paths.dirname(filename), source).replaceAll('\\', '/')}`
              : source;
            const there = types.identifier(name);
            const direct = isExport
              ? types.exportSpecifier(there, specifier.exported)
              : types.importSpecifier(specifier.local, there);
            return { ...node, specifiers: [direct], source: types.stringLiteral(place) };
          }),
        );
      },
    },
  };
};
