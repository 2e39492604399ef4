/** The errors that an answer held in place of its data. */
export class GraphQLErrors extends Error {
  override readonly name = 'GraphQLErrors';

  constructor(errors: readonly ({ message?: string } | null)[]) {
    super(errors.flatMap((error) => error?.message ?? []).join('\n'));
  }
}
