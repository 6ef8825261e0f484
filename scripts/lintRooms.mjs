/*
 * Provides the lint rule that keeps the folders of src in layers. For each import, export from, or
 * require, it finds the room of the file and the room of the target, and compares their places in
 * the ROOMS list from the options. Package names take a separate path, through the list of free
 * packages.
 */
import { dirname, join, relative } from 'node:path';

const SRC = join(import.meta.dirname, '../src');

/**
 * The added slashes compare whole path segments, so react-native-svg doesn't pass as part of
 * react.
 */
const isWithin = (path, folder) => `${path}/`.startsWith(`${folder}/`);

/** Lets a file import its own room, those on the lines below it, and the packages that are free to all. */
const order = {
  meta: { schema: false },
  create({ filename, options: [{ rooms, packages, typesForAll }], report }) {
    const roomOf = (path) => rooms.flat().find((room) => isWithin(path, room));
    const lineOf = (room) => rooms.findIndex((line) => line.includes(room));
    // Without its extension, a single file such as palette.ts can be a room too.
    const here = roomOf(relative(SRC, filename).replace(/\.\w+$/, ''));

    const isAllowed = (name, isType) => {
      if (!/^(@\/|\.)/.test(name))
        return here === 'platform' || packages.some((free) => isWithin(name, free));
      const path = name.startsWith('@/') ? name.slice(2) : relative(SRC, join(dirname(filename), name));
      const there = roomOf(path);
      if (!here || !there) return false;
      // From ui, data is allowed because its line has the higher index; two rooms on one line are
      // equal and refused.
      return there === here || lineOf(there) > lineOf(here) || (isType && isWithin(path, typesForAll));
    };
    const check = (source, kind) => {
      if (source && !isAllowed(source.value, kind === 'type'))
        report({
          node: source,
          message: `Not from ${here ?? 'a folder that is no room'}: see ROOMS and PACKAGES in oxlint.config.mjs.`,
        });
    };
    return {
      ImportDeclaration: ({ source, importKind }) => check(source, importKind),
      ImportExpression: ({ source }) => check(source),
      ExportNamedDeclaration: ({ source, exportKind }) => check(source, exportKind),
      ExportAllDeclaration: ({ source, exportKind }) => check(source, exportKind),
      CallExpression: ({ callee, arguments: [source] }) => callee.name === 'require' && check(source),
    };
  },
};

export default { meta: { name: 'rooms' }, rules: { order } };
