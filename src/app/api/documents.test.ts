import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, getOperationAST, isAbstractType, validate, type DocumentNode } from 'graphql';
import * as accounts from './accounts';
import * as appServices from './appServices';
import * as autoInvestor from './autoInvestor';
import * as bankAccounts from './bankAccounts';
import * as contactVerification from './contactVerification';
import * as earnings from './earnings';
import * as identity from './identity';
import * as investments from './investments';
import * as loans from './loans';
import * as mfa from './mfa';
import * as onboarding from './onboarding';
import * as portfolio from './portfolio';
import { possibleTypes } from './possibleTypes';
import * as products from './products';
import * as profile from './profile';
import * as recurringTransfers from './recurringTransfers';
import * as referrals from './referrals';
import * as session from './session';
import * as tax from './tax';
import * as transferLinkedInvestments from './transferLinkedInvestments';
import * as transfers from './transfers';

const topics: Record<string, Record<string, DocumentNode>> = {
  accounts,
  appServices,
  autoInvestor,
  bankAccounts,
  contactVerification,
  earnings,
  identity,
  investments,
  loans,
  mfa,
  onboarding,
  portfolio,
  products,
  profile,
  recurringTransfers,
  referrals,
  session,
  tax,
  transferLinkedInvestments,
  transfers,
};

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');
const capitalize = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

const schema = buildSchema(read('schema.graphql'));
const documents = Object.entries(topics).flatMap(([topic, constants]) =>
  Object.entries(constants).map(([constant, document]) => ({ topic, constant, document })),
);

test.each(documents)('$constant is valid and typed as itself', ({ topic, constant, document }) => {
  // Code generation sees all fragments at once, so only this catches a document that lacks one.
  expect(validate(schema, document)).toEqual([]);

  // The compiler accepts any annotation on a `gql` text, another operation's included.
  const operation = getOperationAST(document);
  const type = capitalize(operation?.name?.value) + capitalize(operation?.operation);
  const declaration = new RegExp(`const ${constant}:[^=]+`).exec(read(`${topic}.ts`))?.[0];
  expect(declaration?.replace(/\s/g, '')).toContain(`TypedDocumentNode<${type},${type}Variables>`);
});

test('possibleTypes matches the schema', () => {
  const fromSchema = Object.values(schema.getTypeMap())
    .filter(isAbstractType)
    .map((type) => [type.name, schema.getPossibleTypes(type).map(String).sort()]);

  expect(possibleTypes).toEqual(Object.fromEntries(fromSchema));
});
