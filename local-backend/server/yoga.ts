import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { type GraphQLError, type GraphQLObjectType, isObjectType } from 'graphql';
import { createSchema, createYoga } from 'graphql-yoga';
import { TOPICS } from '../resolvers/topics.ts';
import type { Context } from '../resolvers/types.ts';
import { dayOf } from '../world/calendar.ts';
import { Refusal, refuse } from '../world/refuse.ts';
import type { User, World } from '../world/types.ts';
import { spendAntiAbuseToken } from './antiAbuse.ts';
import type { Fault } from './controls.ts';

export type Call = { world: World; user?: User; fault?: Fault };
type ServerContext = { call: Call };

// From the working directory: Jest has no `import.meta`, and Node's modules have no `__dirname`.
const SCHEMA_PATH = resolve('src/app/api/schema.graphql');

function readDate(value: unknown) {
  if (typeof value === 'string' && /^\d{4}-\d{2}-\d{2}/.test(value) && !isNaN(Date.parse(value))) {
    return value;
  }
  throw new TypeError('Expected an ISO 8601 date');
}

const scalars = {
  ISO8601Date: { serialize: dayOf, parseValue: readDate },
  ISO8601DateTime: {
    serialize: (moment: Date | string) => new Date(moment).toISOString(),
    parseValue: readDate,
  },
};

const contextOf = ({ world, user }: Call): Context => ({
  world,
  signedInUser: user,
  get user() {
    return user ?? refuse('UNAUTHORIZED_CLIENT', 'Not signed in', { status: 401 });
  },
});

function injectedError(fault?: Fault) {
  if (typeof fault !== 'object' || !('payloadError' in fault)) return undefined;
  const { status = 422, ...error } = fault.payloadError;
  return { ...error, status: String(status) };
}

/** Does for every root field what no resolver should have to repeat. */
function wrapRootFields(type: GraphQLObjectType | null | undefined) {
  for (const field of Object.values(type?.getFields() ?? {})) {
    const resolver = field.resolve;
    field.resolve = async (root, args, context: ServerContext, info) => {
      const { world, fault } = context.call;
      const error = injectedError(fault);
      const isMutation = type?.name === 'Mutation';
      if (fault === 'nullPayload') return null;
      if (error && isMutation) return { errors: [error] };
      if (error) refuse('BAD_REQUEST', error.detail);
      if (!resolver) throw new Error(`The local backend does not serve ${field.name}`);
      if (!isMutation) return resolver(root, args, context, info);
      try {
        spendAntiAbuseToken(world, field.name, args.input);
        return Object.assign({ errors: [] }, await resolver(root, args, context, info));
      } catch (thrown) {
        if (thrown instanceof Refusal) return thrown.payload;
        throw thrown;
      }
    };
  }
}

/** Yoga's own context cannot hold the `user` getter, so resolvers are handed ours in its place. */
function withOurContext(type: GraphQLObjectType) {
  for (const field of Object.values(type.getFields())) {
    const resolver = field.resolve;
    if (!resolver) continue;
    field.resolve = (parent, args, { call }: ServerContext, info) =>
      resolver(parent, args, contextOf(call), info);
  }
}

const schema = createSchema<ServerContext>({
  typeDefs: readFileSync(SCHEMA_PATH, 'utf8'),
  resolvers: [scalars, ...TOPICS],
});
for (const type of Object.values(schema.getTypeMap())) {
  if (isObjectType(type) && !type.name.startsWith('__')) withOurContext(type);
}
wrapRootFields(schema.getQueryType());
wrapRootFields(schema.getMutationType());

/** Prints what no resolver means to throw. The app shows only that there was an error. */
function printMistake(error: unknown) {
  const { originalError } = error as GraphQLError;
  if (originalError && !(originalError instanceof Refusal)) console.error(originalError);
  return error as GraphQLError;
}

/** It holds no state, so every backend of a process shares it. */
export const yoga = createYoga<ServerContext>({
  schema,
  cors: false,
  graphiql: false,
  landingPage: false,
  logging: false,
  maskedErrors: { maskError: printMistake },
});
