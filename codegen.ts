import type { CodegenConfig } from '@graphql-codegen/cli';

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
    'src/app/api/generated/types.ts': {
      documents: ['src/app/api/*.ts', '!**/*.test.ts'],
      plugins: ['typescript-operations'],
      // The client asks for `__typename` in every selection set but the root.
      config: { nonOptionalTypename: true, skipTypeNameForRoot: true },
    },
  },
};

export default config;
