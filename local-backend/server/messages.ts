/** A request, however it arrived. Header names are in lower case. */
export type Message = { method: string; url: URL; headers: Record<string, string>; body: Buffer };

export type Reply = { status: number; headers: Record<string, string>; body: string | Buffer };

/** Null drops the connection. */
export type Handler = (message: Message) => Promise<Reply | null>;

export const json = (status: number, content: unknown): Reply => ({
  status,
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(content),
});

export const graphqlError = (status: number, message: string) =>
  json(status, { errors: [{ message }] });
