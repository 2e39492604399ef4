import type { ErrorCode } from '../generated/schema.ts';

type RefusalOptions = {
  status?: number;
  /** Other fields that the failed payload carries. */
  payload?: object;
};

export class Refusal extends Error {
  readonly payload: object;

  constructor(code: ErrorCode, detail: string, { status = 422, payload }: RefusalOptions) {
    super(detail);
    this.payload = { ...payload, errors: [{ code, detail, status: String(status) }] };
  }
}

/** Ends a mutation with this entry in its `errors`, or a query with a GraphQL error. */
export function refuse(code: ErrorCode, detail: string, options: RefusalOptions = {}): never {
  throw new Refusal(code, detail, options);
}

export function invalid(detail: string): never {
  refuse('VALIDATIONS_FAILED', detail);
}

export function found<T>(record: T | null | undefined, name: string): T {
  return record ?? refuse('RESOURCE_NOT_FOUND', `${name} not found`, { status: 404 });
}

/** Ids arrive as numbers in some inputs and as texts in others. */
export function byId<T extends { id: string }>(records: T[], id: string | number, name: string): T {
  const record = records.find((candidate) => candidate.id === String(id));
  return found(record, name);
}
