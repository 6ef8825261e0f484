import { readFileSync, writeFileSync } from 'node:fs';
import { type EnumTypeDefinitionNode, Kind, parse } from 'graphql';

/** Each word in lower case with a capital, one of digits behind its "_": "FT_6_PLUS" is called Ft_6Plus. */
const memberName = (value: string) =>
  value.toLowerCase().replace(/(?:^|_)([a-z])/g, (_, letter: string) => letter.toUpperCase());

/** Of two values with the same name the later one counts. */
const membersOf = ({ values = [] }: EnumTypeDefinitionNode) =>
  [...new Map(values.map(({ name }) => [memberName(name.value), name.value]))]
    .map(([name, value]) => `  ${name}: '${value}',\n`)
    .join('');

/** Writes the server's enumerations as tables of constants. */
const write = (file: string, enumerations: EnumTypeDefinitionNode[]) => {
  const known = new Map<string, string>();
  const tables = enumerations.map((enumeration) => {
    const name = enumeration.name.value;
    const members = membersOf(enumeration);
    const table = known.get(members) ?? `{\n${members}} as const`;
    known.set(members, name);
    return `export const ${name} = ${table};\nexport type ${name} = Values<typeof ${name}>;\n`;
  });
  const start =
    '// Written from schema.graphql by `npm run schema`.\n\ntype Values<Table> = Table[keyof Table];\n';
  writeFileSync(`src/data/schema/${file}.ts`, [start, ...tables].join('\n'));
};

const { definitions } = parse(readFileSync('schema.graphql', 'utf8'));
const enumerations = definitions.filter((definition) => definition.kind === Kind.ENUM_TYPE_DEFINITION);
/** Where a sign-up, a booking, a membership or a review began. */
const isSource = ({ name }: EnumTypeDefinitionNode) => name.value.startsWith('Created');
write('createdFrom', enumerations.filter(isSource));
write(
  'enumerations',
  enumerations.filter((enumeration) => !isSource(enumeration)),
);
