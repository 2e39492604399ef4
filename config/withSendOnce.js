const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withMainApplication } = require('expo/config-plugins');

const ANCHOR = 'loadReactNative(this)';
const INSTALL = 'SendOnce.install(this)';

// Adds SendOnce.kt to the app's package, and installs it before any HTTP client is made.
module.exports = (config) =>
  withMainApplication(config, (mod) => {
    const { contents, path: mainApplication } = mod.modResults;
    if (!contents.includes(ANCHOR)) {
      throw new Error(`MainApplication.kt changed: no place for ${INSTALL}`);
    }
    if (!contents.includes(INSTALL)) {
      mod.modResults.contents = contents.replace(ANCHOR, `${INSTALL}\n    ${ANCHOR}`);
    }

    const source = readFileSync(path.join(__dirname, 'SendOnce.kt'), 'utf8');
    writeFileSync(
      path.join(path.dirname(mainApplication), 'SendOnce.kt'),
      `package ${config.android.package}\n\n${source}`,
    );
    return mod;
  });
