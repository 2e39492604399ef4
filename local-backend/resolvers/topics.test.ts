/*
 * Names each resolver as 'Type.field' and expects no name to turn up again after its first place.
 */
import { TOPICS } from './topics.ts';

test('no field is resolved by two topics, where one would silently replace the other', () => {
  const fields = TOPICS.flatMap((topic) =>
    Object.entries(topic).flatMap(([type, resolvers]) =>
      Object.keys(resolvers).map((field) => `${type}.${field}`),
    ),
  );
  expect(fields.filter((field, index) => fields.indexOf(field) !== index)).toEqual([]);
});
