const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const RULES = ['android:fullBackupContent', 'android:dataExtractionRules'];

// AppsFlyer's library brings backup rules of its own, which fail the manifest merge. The secure
// store's must win, because they keep its entries out of backups.
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const missing = RULES.find((rule) => !attributes[rule]);
    if (missing) throw new Error(`AndroidManifest.xml changed: the secure store set no ${missing}`);

    const replaced = attributes['tools:replace']?.split(',') ?? [];
    attributes['tools:replace'] = [...new Set([...replaced, ...RULES])].join(',');
    return mod;
  });
