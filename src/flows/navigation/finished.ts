/** The keys of the screens whose work is done. A browser's "back" and "forward" pass over pages that hold one. */
export const finished = new Set<string>();
