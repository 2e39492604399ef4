import type { CodegenConfig } from '@graphql-codegen/cli';
import { Kind, visit, type DocumentNode, type FieldNode } from 'graphql';

const TYPENAME: FieldNode = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } };

/** Asks for `__typename` in every selection set but the root. The plugin's own option skips fragments. */
const withTypenames = (document: DocumentNode) =>
  visit(document, {
    SelectionSet: (set, _key, parent) =>
      parent && 'operation' in parent
        ? undefined
        : { ...set, selections: [...set.selections, TYPENAME] },
  });

const config: CodegenConfig = {
  schema: 'src/app/api/schema.graphql',
  config: {
    useTypeImports: true,
    strictScalars: true,
    scalars: {
      // An input that takes an id as a number declares `Int`, so a missed conversion is a type error.
      ID: 'string',
      ISO8601Date: 'string',
      ISO8601DateTime: 'string',
      WideInt: 'number',
    },
  },
  generates: {
    'local-backend/generated/schema.ts': {
      plugins: ['typescript', './config/fieldArguments.js'],
      config: {
        enumsAsTypes: true,
        namingConvention: 'keep',
        scalars: {
          ISO8601Date: { input: 'string', output: 'Date | string' },
          ISO8601DateTime: { input: 'string', output: 'Date' },
          WideInt: 'number',
        },
      },
    },
    'src/app/vocabulary/generated/schema.ts': {
      plugins: ['typescript'],
      config: { enumsAsConst: true, onlyEnums: true },
    },
    'src/app/api/generated/operations.ts': {
      documents: ['src/app/api/!(schema).graphql'],
      documentTransforms: [
        {
          transform: ({ documents }) =>
            documents.map(({ document, ...file }) => ({
              ...file,
              document: document && withTypenames(document),
            })),
        },
      ],
      plugins: ['typescript-operations', 'typed-document-node'],
      config: { documentMode: 'string', nonOptionalTypename: true, skipTypeNameForRoot: true },
    },
    'src/app/profile/account/password-rules/generated/commonWords.ts': {
      plugins: ['./config/commonWords.js'],
    },
  },
};

export default config;
