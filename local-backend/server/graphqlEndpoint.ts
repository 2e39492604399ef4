/*
 * Answers GraphQL requests, and plays out the faults that tests arrange. A request is read,
 * identified and logged, then refused, failed or carried out, and its reply waits for any delay
 * and hold to end. A null reply stands for a dropped connection.
 */
import { getOperationAST, parse } from 'graphql';
import { applyDueChanges } from '../world/progress.ts';
import type { World } from '../world/types.ts';
import { identify, isAuthorized } from './authorization.ts';
import type { createControls } from './controls.ts';
import { graphqlError, type Handler, type Message, type Reply } from './messages.ts';
import { type Call, yoga } from './yoga.ts';

/**
 * The status is 200, so a client can tell the outage only by the content type or the body.
 */
const OUTAGE_PAGE: Reply = {
  status: 200,
  headers: { 'content-type': 'text/html' },
  body: '<!doctype html><title>Back soon</title><h1>Back soon</h1>',
};

type Dependencies = {
  world: World;
  receive: ReturnType<typeof createControls>['receive'];
  isProgressHeld(): boolean;
};

function readOperation(body: Buffer) {
  try {
    const { query, operationName, variables } = JSON.parse(body.toString());
    // A given name wins; otherwise the query is parsed for one. An anonymous operation gets an
    // empty name, and so needs a user's token.
    const name: string = operationName ?? getOperationAST(parse(query))?.name?.value ?? '';
    return { operationName: name, variables: variables ?? {} };
  } catch {
    return undefined;
  }
}

/**
 * The caller's identity travels in `call`, as the authorization header is not passed on.
 */
async function execute({ headers, body }: Message, call: Call): Promise<Reply> {
  const response = await yoga.fetch(
    'http://127.0.0.1/graphql',
    {
      method: 'POST',
      headers: { 'content-type': 'application/json', accept: headers.accept ?? 'application/json' },
      body: body.toString(),
    },
    { call },
  );
  return {
    status: response.status,
    headers: { 'content-type': response.headers.get('content-type') ?? 'application/json' },
    body: await response.text(),
  };
}

export function graphqlEndpoint({ world, receive, isProgressHeld }: Dependencies): Handler {
  async function carryOut(message: Message, call: Call) {
    // Does nothing without a signed-in user or while progress is held.
    const catchUp = () => call.user && !isProgressHeld() && applyDueChanges(call.user);
    catchUp();
    const reply = await execute(message, call);
    // Starts the clock of whatever this request has set going.
    catchUp();
    return reply;
  }

  return async (message) => {
    const operation = readOperation(message.body);
    if (!operation) return graphqlError(400, 'The body is not a GraphQL request');
    const { credential, user } = identify(world, message.headers.authorization);
    // Comes before the authorization check, so refused requests are logged too and can use up a
    // fault.
    const { fault, released } = receive({ ...operation, credential, headers: message.headers });

    async function answer(operationName: string) {
      if (fault === 'dropped') return null;
      if (fault === 'notJson') return OUTAGE_PAGE;
      // A payloadError keeps its status one level down, so it does not match here.
      if (typeof fault === 'object' && 'status' in fault) {
        return graphqlError(fault.status, `Failed with status ${fault.status}`);
      }
      if (!isAuthorized(operationName, credential)) return graphqlError(401, 'Unauthorized');
      const call = { world, user, fault };
      if (typeof fault === 'object' && 'carriedOutAfterMs' in fault) {
        // The connection drops without waiting for this, and the later reply is discarded.
        setTimeout(() => void carryOut(message, call), fault.carriedOutAfterMs);
        return null;
      }
      const reply = await carryOut(message, call);
      return fault === 'answerLost' ? null : reply;
    }

    const reply = await answer(operation.operationName);
    if (typeof fault === 'object' && 'delayMs' in fault) {
      await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
    }
    // Comes after `answer`, so a request carried out there has already changed the world while its
    // reply waits.
    await released;
    return reply;
  };
}
