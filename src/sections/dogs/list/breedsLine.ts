/**
 * Joins the first three breeds and counts the rest: five names give "and 2 more...", three or
 * fewer give no ending, and a missing list gives an empty line.
 */
const SHOWN = 3;

/** "Beagle, Boxer, Pug and 2 more..." */
export const breedsLine = (breeds: readonly string[] | null | undefined) => {
  const names = breeds ?? [];
  const more = names.length - SHOWN;
  return names.slice(0, SHOWN).join(', ') + (more > 0 ? ` and ${more} more...` : '');
};
