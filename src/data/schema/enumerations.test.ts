import { readFileSync } from 'node:fs';
import { buildSchema, isEnumType } from 'graphql';
import * as createdFrom from './createdFrom';
import * as enumerations from './enumerations';

const tables: Record<string, Record<string, string>> = { ...enumerations, ...createdFrom };
const schema = buildSchema(readFileSync('schema.graphql', 'utf8'));

test("the tables hold the server's values", () => {
  const types = Object.values(schema.getTypeMap()).filter(isEnumType);
  const ours = types.filter(({ name }) => !name.startsWith('__'));
  expect(ours.length).toBeGreaterThan(40);
  for (const type of ours) {
    const values = type.getValues().map(({ name }) => name);
    expect(Object.values(tables[type.name] ?? {}).toSorted()).toEqual(values.toSorted());
  }
});

test.each([
  ['CHECKOUT_APP', createdFrom.CreatedFrom.CheckoutApp],
  ['APP_CHECKOUT', createdFrom.CreatedFrom.AppCheckout],
  ['APP_WHY_RENT_LEARN_MORE', createdFrom.CreatedFromMembership.AppWhyRentLearnMore],
  ['FIRSTREVIEW_EMAIL_APP', createdFrom.CreatedFromReview.FirstreviewEmailApp],
])('%s is found under its member name', (value, member) => {
  expect(member).toBe(value);
});
