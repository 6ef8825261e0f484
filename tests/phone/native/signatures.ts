/*
 * Checks what the app hands to native modules and views against the types that the packages
 * declare for their native code. readSchemas has React Native's code generator parse the sources
 * of the dependencies, and readSignatures sorts the result into modules and views for one
 * platform. Its two checkers pass single values to wrongs, which walks down a type recursively and
 * returns messages, an empty list meaning that nothing was found.
 */
import fs from 'node:fs';
import path from 'node:path';
import type { SchemaType } from '@react-native/codegen/lib/CodegenSchema';
import { dependencies } from '../../../package.json';
import type { Os } from './engine';
import type { Props } from './view';

/** What a value must be, in the words of React Native's code generator. */
interface Type {
  type: string;
  name?: string;
  typeAnnotation?: Type;
  elementType?: Type;
  properties?: readonly Member[];
  options?: readonly unknown[];
  params?: readonly Member[];
  returnTypeAnnotation?: Type;
}

interface Member {
  name: string;
  optional: boolean;
  typeAnnotation: Type;
}

type Methods = Record<string, Type>;

/**
 * The patterns are anchored at both ends, so StringEnumTypeAnnotation matches none of them and
 * gets to the switch, where its options are compared. A string literal is only checked for being a
 * string.
 */
const SIMPLE = [
  [/^(Number|Double|Float|Int32|Reserved)TypeAnnotation$/, 'number'],
  [/^String(Literal|LiteralUnion)?TypeAnnotation$/, 'string'],
  [/^BooleanTypeAnnotation$/, 'boolean'],
  [/^FunctionTypeAnnotation$/, 'function'],
] as const;

/** What is wrong with a value, if anything. */
const wrongs = (value: any, type: Type | undefined, aliases: Record<string, Type>, at: string): string[] => {
  // An alias that is not in the table, or an array without an element type, leads here and is
  // accepted.
  if (!type) return [];
  const expected = SIMPLE.find(([pattern]) => pattern.test(type.type))?.[1];
  const isWrong = (what: string) => [`${at} takes ${what}, got ${JSON.stringify(value)}`];
  // NaN has the type number, so it needs a test of its own.
  if (expected) return typeof value === expected && !Number.isNaN(value) ? [] : isWrong(`a ${expected}`);
  switch (type.type) {
    case 'NullableTypeAnnotation':
      return value == null ? [] : wrongs(value, type.typeAnnotation, aliases, at);
    case 'TypeAliasTypeAnnotation':
      return wrongs(value, aliases[type.name!], aliases, at);
    case 'StringEnumTypeAnnotation':
      return type.options!.includes(value) ? [] : isWrong(type.options!.join(', '));
    case 'ArrayTypeAnnotation':
      if (!Array.isArray(value)) return isWrong('an array');
      // The path grows with the depth: a wrong name in the third element of rows is reported as
      // rows[2].name.
      return value.flatMap((one, index) => wrongs(one, type.elementType, aliases, `${at}[${index}]`));
    case 'ObjectTypeAnnotation':
      if (typeof value !== 'object' || !value) return isWrong('an object');
      return type.properties!.flatMap(({ name, optional, typeAnnotation }) =>
        // Android's dates and times take other buttons than their package says.
        (optional && value[name] === undefined) || name === 'dialogButtons'
          ? []
          : wrongs(value[name], typeAnnotation, aliases, `${at}.${name}`),
      );
    case 'GenericObjectTypeAnnotation':
      return typeof value === 'object' && value ? [] : isWrong('an object');
    default:
      // Kinds of types that are not handled above pass unchecked.
      return [];
  }
};

/** The specifications from which the packages generate their native halves. */
const readSchemas = (os: Os): SchemaType['modules'][] => {
  const codegen = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema.js');
  return Object.keys(dependencies).flatMap((name) => {
    const root = path.join(__dirname, '../../../node_modules', name);
    const { codegenConfig } = JSON.parse(fs.readFileSync(path.join(root, 'package.json'), 'utf8'));
    const folders =
      name === 'react-native' ? ['src', 'Libraries'] : [codegenConfig?.jsSrcsDir].filter(Boolean);
    // A dependency that names no source folder for the generator has nothing to declare.
    if (!folders.length) return [];
    const files = folders.map((folder) => path.join(root, folder));
    return codegen.combineSchemasInFileList(files, os, null, name).modules;
  });
};

/** What native modules and views take. */
export const readSignatures = (os: Os) => {
  const modules: Record<string, { methods: Methods; aliases: Record<string, Type> }> = {};
  const views: Record<string, readonly Member[]> = {};
  // A module whose file name ends with the other platform's name is left out: on ios, one that
  // ends with Android.
  const elsewhere = os === 'ios' ? 'Android' : 'IOS';
  for (const [file, schema] of readSchemas(os).flatMap((one) => Object.entries(one))) {
    // Components are taken without a look at the platform. A method that may be missing has its
    // nullable wrapper removed, so that callFaults finds the parameters directly.
    if (schema.type === 'Component')
      for (const [name, { props }] of Object.entries(schema.components)) views[name] = props;
    else if (!file.endsWith(elsewhere) && !schema.excludedPlatforms?.some((one) => one.toLowerCase() === os))
      modules[schema.moduleName] = {
        aliases: schema.aliasMap,
        methods: Object.fromEntries(
          schema.spec.methods.map(({ name, typeAnnotation: type }) => [
            name,
            type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type,
          ]),
        ),
      };
  }
  return {
    modules,
    // The module and the method must be in the schemas, otherwise the lookup throws.
    callFaults: (module: string, method: string, args: unknown[]) => {
      const { methods, aliases } = modules[module]!;
      const { params = [] } = methods[method]!;
      // Values and parameters are paired by position, so a wrong count ends the check. Optional
      // parameters count too: two values for three parameters are a fault even if the third is
      // optional.
      if (args.length !== params.length) return [`takes ${params.length} arguments, got ${args.length}`];
      return params.flatMap(({ name, typeAnnotation, optional }, index) =>
        optional && args[index] == null ? [] : wrongs(args[index], typeAnnotation, aliases, name),
      );
    },
    // A view is looked up by its full name, then without RCT in front, and one that is still
    // unknown has no faults. Null properties are skipped, required or not.
    propFaults: (view: string, props: Props) =>
      (views[view] ?? views[view.replace(/^RCT/, '')] ?? []).flatMap(({ name, typeAnnotation }) =>
        props[name] == null ? [] : wrongs(props[name], typeAnnotation, {}, name),
      ),
  };
};
