const { existsSync } = require('node:fs');
const path = require('node:path');

const PLATFORM_FOLDER = path.join(__dirname, '..', 'src', 'platform') + path.sep;

/** The `.stand-in` twin of a platform module, or the file itself where it has none. */
function standInTwin(file) {
  if (!file.startsWith(PLATFORM_FOLDER)) return file;
  const twins = ['ts', 'tsx'].map((ending) => file.replace(/\.tsx?$/, `.stand-in.${ending}`));
  return twins.find((twin) => existsSync(twin)) ?? file;
}

module.exports = { standInTwin };
