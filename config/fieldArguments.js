const { isObjectType } = require('graphql');

/** A code generator plugin: maps every field of the schema to the type of its arguments. */
exports.plugin = (schema) => {
  const types = Object.values(schema.getTypeMap())
    .filter((type) => isObjectType(type) && !type.name.startsWith('__'))
    .map((type) => {
      const fields = Object.values(type.getFields()).map(
        ({ name, args }) => `${name}: ${args.length > 0 ? `${type.name}${name}Args` : 'unknown'}`,
      );
      return `  ${type.name}: { ${fields.join('; ')} };`;
    });
  return ['export type FieldArguments = {', ...types, '};'].join('\n');
};
