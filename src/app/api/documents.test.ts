import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, getOperationAST, isAbstractType, validate } from 'graphql';
import * as documents from './documents';
import { possibleTypes } from './possibleTypes';

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');
const capitalize = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

const schema = buildSchema(read('schema.graphql'));
const sources = readdirSync(__dirname)
  .filter((file) => /^\w+\.ts$/.test(file))
  .map(read)
  .join('');

/** Each `gql` operation of this folder, with the types that it is annotated with. */
const declared = [
  ...sources.matchAll(/TypedDocumentNode<([^>]+)>\s*=\s*gql`\s*(query|mutation) (\w+)/g),
].map(([, types = '', kind, name]) => ({
  types: types.replace(/\s/g, ''),
  kind: capitalize(kind),
  name: capitalize(name),
}));

// Code generation sees all fragments at once, so only this catches a document that lacks one.
test.each(Object.entries(documents))('%s is valid', (exportedAs, document) => {
  expect(validate(schema, document)).toEqual([]);
  expect(exportedAs).toBe(`${capitalize(getOperationAST(document)?.name?.value)}Document`);
});

test('documents.ts lists every operation', () => {
  expect(Object.keys(documents).sort()).toEqual(
    declared.map(({ name }) => `${name}Document`).sort(),
  );
});

// The compiler accepts any annotation on a `gql` text, another operation's included.
test('every operation is typed as itself', () => {
  expect(
    declared.filter(({ types, kind, name }) => types !== `${name}${kind},${name}${kind}Variables`),
  ).toEqual([]);
});

test('possibleTypes matches the schema', () => {
  const fromSchema = Object.values(schema.getTypeMap())
    .filter(isAbstractType)
    .map((type) => [type.name, schema.getPossibleTypes(type).map(String).sort()]);

  expect(possibleTypes).toEqual(Object.fromEntries(fromSchema));
});
