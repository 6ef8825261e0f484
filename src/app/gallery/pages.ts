import type { ComponentType } from 'react';

/** The files of this folder in small letters, each with a `Page`. A file loads when it is first opened. */
const files = require.context('.', false, /^\.\/[a-z-]+\.tsx$/);

export const pageNames = files.keys().map((file) => file.slice('./'.length, -'.tsx'.length));

export const pageOf = (name: string): ComponentType => files(`./${name}.tsx`).Page;
