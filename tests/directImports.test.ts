/*
 * Runs the plugin over single lines of code and checks which imports it points straight at a file
 * inside the package, and which it leaves as they are.
 */
import { transformSync } from '@babel/core';
import { join } from 'node:path';

/**
 * The project's own Babel settings are shut out, so the result shows this plugin alone. The
 * platform travels in `caller`, as it would from a bundler.
 */
const transform = (code: string, platform = 'ios') =>
  transformSync(code, {
    filename: join(__dirname, 'any.js'),
    babelrc: false,
    configFile: false,
    plugins: [join(__dirname, '../config/directImports.js')],
    caller: { name: 'test', platform } as never,
  })?.code;

// The second text is only a part of the output, so quotes and names must match exactly. A default
// import turns into a named one, `default as Svg`.
test.each([
  [
    `import { print as write } from 'graphql';`,
    `{ print as write } from "./../node_modules/graphql/language/printer.mjs"`,
  ],
  [`export { tap } from 'rxjs';`, `{ tap } from "./../node_modules/rxjs/dist/esm5/internal/operators/tap"`],
  [`import { InMemoryCache } from '@apollo/client';`, `{ InMemoryCache } from "@apollo/client/cache"`],
  [
    `import Svg from 'react-native-svg';`,
    `{ default as Svg } from "./../node_modules/react-native-svg/src/elements/Svg"`,
  ],
])('%s', (code, direct) => expect(transform(code)).toContain(direct));

// None of these names an export that could be found in one file, so the code has to come back
// unchanged.
test.each([`import * as rxjs from 'rxjs';`, `import { noSuchName } from 'rxjs';`, `import 'rxjs';`])(
  '%s stays',
  (code) => expect(transform(code)).toBe(code),
);

test('a browser has other files of the packages for phones', () => {
  const code = `import Svg from 'react-native-svg';`;
  expect(transform(code, 'web')).toBe(code);
});
