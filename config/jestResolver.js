const resolveForReanimated = require('react-native-reanimated/jest/resolver');
const { standInTwin } = require('./standInTwin');

module.exports = (request, options) => standInTwin(resolveForReanimated(request, options));
