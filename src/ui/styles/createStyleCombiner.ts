type Choice<Name extends string> =
  Name | readonly Choice<Name>[] | { readonly [Key in Name]?: boolean } | false | null | undefined;

/**
 * Gives the function that picks styles of a sheet, in the order asked for: by name, by lists of names, and by
 * records from a name to whether it applies. A later style wins over an earlier one.
 */
export const createStyleCombiner = <Style, Name extends string>(sheet: Readonly<Record<Name, Style>>) => {
  const pick = (choice: Choice<Name>): Style[] => {
    if (typeof choice === 'string') return Object.hasOwn(sheet, choice) ? [sheet[choice]] : [];
    if (Array.isArray(choice)) return choice.flatMap(pick);
    if (typeof choice !== 'object' || choice === null) return [];
    return Object.entries(choice).flatMap(([name, applies]) => (applies ? pick(name as Name) : []));
  };
  return (...choices: Choice<Name>[]) => choices.flatMap(pick);
};
